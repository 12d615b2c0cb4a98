import { _get, _post } from '@/core/client/client'
import { setting } from '@/core/setting'
import { answerOf } from '@/utils/answers/referral'
import type { Reader } from '@/utils/read'

const address = (path: string) => ({
  apiUrl: `/kelpa/v1/activitycenter/fission/${path}`,
  host: setting('ACTIVITY_HOST'),
})

/** Asks the activity service about the referral programme. */
export async function askActivity<Data>(path: string, read: Reader<Data>, query?: object) {
  return (await _get({ ...address(path), data: query }, answerOf(read))).data
}

/** Tells it something. One waits for the other, so that none takes an older one's place. */
export const tellActivity = <Answer>(path: string, read: Reader<Answer>, body: object = {}) =>
  _post({ ...address(path), ...body, inTurn: true }, read)
