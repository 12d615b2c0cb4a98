import { _get, _post } from '@/core/client/client'
import { setting } from '@/core/setting'
import { answerOf } from '@/utils/answers/referral'
import type { Reader } from '@/utils/read'

const address = (path: string) => ({
  apiUrl: `/kelpa/v1/activitycenter/${path}`,
  host: setting('ACTIVITY_HOST'),
})

export async function askCenter<Data>(path: string, read: Reader<Data>, query?: object) {
  return (await _get({ ...address(path), data: query }, answerOf(read))).data
}

/** Asks the activity service about the referral programme. */
export const askActivity: typeof askCenter = (path, ...question) => askCenter(`fission/${path}`, ...question)

/** Tells it something. One waits for the other, so that none takes an older one's place. */
export const tellActivity = <Answer>(path: string, read: Reader<Answer>, body: object = {}) =>
  _post({ ...address(`fission/${path}`), ...body, inTurn: true }, read)
