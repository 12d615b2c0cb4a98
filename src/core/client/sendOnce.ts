import { rootStore } from '@/store/rootStore'
import { accountId } from '@/store/userInfo'
import { requestFailure } from './requestFailure'
import { sendOrFind } from './sendOrFind'

/** What may be there although no answer has told of it. */
const unanswered = new Set<string>()

/**
 * `sendOrFind` for something new, which would be there twice: the next try of the same `what` looks for it first, and
 * sends nothing as long as nobody knows. `find` leaves out what the app shows already: whoever has seen it and makes
 * another means it.
 */
export async function sendOnce<Made>(what: string, send: () => Promise<Made>, find: () => Promise<Made | undefined>) {
  const key = `${accountId(rootStore.getState().userInfo)} ${what}`
  const made = unanswered.has(key) ? await find() : undefined
  unanswered.delete(key)
  if (made) return made
  try {
    return await sendOrFind(send, find)
  } catch (error) {
    // A gateway may have given up on a service that went on.
    if (!requestFailure(error).isRefusal) unanswered.add(key)
    throw error
  }
}
