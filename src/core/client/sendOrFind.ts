import { noAnswer, type RequestFailure, requestFailure } from './requestFailure'

/**
 * Sends what must not be done twice. Where the line was cut, the service may have done it all the same: `find` looks,
 * and gives what it finds in place of the answer. If there is nothing, the failure goes on. Some services refuse what
 * an earlier try has done: `mayBeDone` names those refusals.
 */
export async function sendOrFind<Answer, Found = Answer>(
  send: () => Promise<Answer>,
  find: () => Promise<Found | undefined>,
  mayBeDone = ({ isCutOff }: RequestFailure) => isCutOff,
) {
  try {
    return await send()
  } catch (error) {
    const found = mayBeDone(requestFailure(error)) && (await find().catch(noAnswer))
    if (!found) throw error
    return found
  }
}
