import { rootStore } from '@/store/rootStore'
import { accountId } from '@/store/userInfo'
import { requestFailure } from './requestFailure'
import { sendOrFind } from './sendOrFind'

/** How to look for what may be there although nobody has answered. */
const unanswered = new Map<string, () => Promise<unknown>>()

/**
 * `sendOrFind` for something new, which would be there twice: the next try of the same `what` looks for it first, and
 * sends nothing as long as nobody knows.
 */
export async function sendOnce<Made>(what: string, send: () => Promise<Made>, find: () => Promise<Made | undefined>) {
  const key = `${accountId(rootStore.getState().userInfo)} ${what}`
  const findLast = unanswered.get(key)
  const made = findLast && (await findLast())
  unanswered.delete(key)
  if (made) return made as Made
  try {
    return await sendOrFind(send, find)
  } catch (error) {
    if (requestFailure(error).isCutOff) unanswered.set(key, find)
    throw error
  }
}
