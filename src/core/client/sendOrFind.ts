import { noAnswer, requestFailure } from './requestFailure'

/**
 * Sends what must not be done twice. Where the line was cut, the service may have done it all the same: `find` looks,
 * and gives what it finds in place of the answer. If there is nothing, the failure goes on.
 */
export async function sendOrFind<Answer>(send: () => Promise<Answer>, find: () => Promise<Answer | undefined>) {
  try {
    return await send()
  } catch (error) {
    const found = requestFailure(error).isCutOff && (await find().catch(noAnswer))
    if (!found) throw error
    return found
  }
}
