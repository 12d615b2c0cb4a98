import type { LoginAnswer, RemoteStorageEntry, TokenRecord, UserRecord } from '@/types/account'
import type { Envelope } from '@/types/common'
import { checkresponseCdoe } from '@/utils/checkresponseCdoe'
import { Refusal, RequestError } from '@/utils/RequestError'
import { flag, number, type Reader, recordOf, text, word } from '@/utils/read'

/** Only a code that was really sent tells of a success. */
const code: Reader<number> = value => Number(text(value) || Number.NaN)

export const envelopeOf = <Data>(data: Reader<Data>): Reader<Envelope<Data>> =>
  recordOf<Envelope<Data>>({ meta: recordOf({ code, message: text }), data })

/** An answer that tells no more than whether the service did as it was asked. */
export const envelope = envelopeOf<unknown>(data => data)

/** For those who go on only if the service did as it was asked: its "no" counts as a failed request. */
export const accepted =
  <Answer extends Envelope>(read: Reader<Answer>): Reader<Answer> =>
  body => {
    const answer = read(body)
    if (!checkresponseCdoe(answer)) throw new Refusal(answer.meta)
    return answer
  }

export const done = accepted(envelope)

export const loginAnswer: Reader<LoginAnswer> = envelopeOf(
  recordOf({
    account: recordOf({ id: text }),
    auth: recordOf({ accessToken: text, refreshToken: text, accessTokenExpires: number, refreshTokenExpires: number }),
  }),
)

/** The tokens of a login as the app keeps them; none when the service refused it. */
export const tokenRecord: Reader<TokenRecord | undefined> = answer => {
  const { meta, data } = loginAnswer(answer)
  const { accessToken, refreshToken, accessTokenExpires, refreshTokenExpires } = data.auth
  if (meta.code !== 0 || !accessToken) return undefined
  return {
    access_token: accessToken,
    refresh_token: refreshToken,
    accessTokenExpires: accessTokenExpires || '',
    refreshTokenExpires: refreshTokenExpires || '',
    user_id: data.account.id,
  }
}

/** Tokens that come without an envelope, in the app's own form. */
export const plainTokens = recordOf<Omit<TokenRecord, 'date'>>({
  access_token: text,
  refresh_token: text,
  accessTokenExpires: number,
  refreshTokenExpires: number,
  user_id: text,
})

export const remoteStorageEntry = recordOf<RemoteStorageEntry>({
  value: text,
  metadata: recordOf({ updatedTime: text }),
})

const userFields = recordOf<UserRecord>({
  id: text,
  name: text,
  alias: text,
  firstName: text,
  email: text,
  channel: word,
  signUpUtc: text,
  activityUtc: text,
  instagramUserName: text,
  tiktokUserName: text,
  dezUserName: text,
  dezUrl: text,
  taxDocumentVersion: text,
  isUpdateUserName: flag,
  withdrawalAccount: text,
})

/** One that names nobody would take the place of all that is known of the creator. */
export const userRecord: Reader<UserRecord> = answer => {
  const user = userFields(answer)
  if (!user.id) throw new RequestError('The answer names nobody')
  return user
}
