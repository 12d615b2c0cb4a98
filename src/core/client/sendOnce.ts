import { rootStore } from '@/store/rootStore'
import { accountId } from '@/store/userInfo'
import { requestFailure } from './requestFailure'
import { sendOrFind } from './sendOrFind'

/** What may be there although no answer has told of it, each with how to look for it. */
const unanswered = new Map<string, () => Promise<unknown>>()

/**
 * `sendOrFind` for something new, which would be there twice: the next try of the same `what` looks for it first, with
 * the `find` of the try that missed it, and sends nothing as long as nobody knows.
 */
export async function sendOnce<Made>(what: string, send: () => Promise<Made>, find: () => Promise<Made | undefined>) {
  const key = `${accountId(rootStore.getState().userInfo)} ${what}`
  const look = unanswered.get(key)
  const made = look && (await look())
  unanswered.delete(key)
  if (made) return made as Made
  try {
    return await sendOrFind(send, find)
  } catch (error) {
    // A gateway may have given up on a service that went on.
    if (!requestFailure(error).isRefusal) unanswered.set(key, find)
    throw error
  }
}
