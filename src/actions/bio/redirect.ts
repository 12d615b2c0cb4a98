/*
 * Loads and saves the redirection of the creator's page and keeps it in the store with its present
 * status. Whatever is stored passes through knownRedirect, which works the status out from the
 * record and the time. Saving does not store what was sent but loads the record again, so the
 * store shows what the service has.
 */
import { _get, _post } from '@/core/client/client'
import { noAnswer, requestFailure } from '@/core/client/requestFailure'
import { OFFLINEDESC } from '@/core/messages/OFFLINEDESC'
import { showMention } from '@/core/messages/showMention'
import { tellFailure } from '@/core/messages/tellFailure'
import { setLinkRedirectData } from '@/store/link'
import { type AppDispatch, createAppAsyncThunk, type RootState } from '@/store/rootStore'
import { accountId } from '@/store/userInfo'
import type { BioRedirectRecord } from '@/types/redirect'
import { recordOf, text } from '@/utils/read'
import { redirectStatus } from '@/utils/redirectStatus'

const REDIRECT = '/kelpa/v2/bio/bioredirect'

const redirectAnswer = recordOf<BioRedirectRecord>({
  redirectUrl: text,
  startTime: text,
  endTime: text,
  timezone: text,
})
const saveAnswer = recordOf({ err: recordOf({ status: text, message: text }) })

/** Loads where visitors of the page are sent, and whether they are now. Without an answer what is known goes on. */
export const getBioredirect = createAppAsyncThunk(
  'AddLink/getBioredirect',
  async (_: undefined, { dispatch, getState }) => {
    const data = { userId: accountId(getState().userInfo) }
    const request = { apiUrl: `${REDIRECT}/data`, data, bio: true, quiet: true }
    // Without an answer the stored record is used, but it still goes through knownRedirect. Its
    // status is therefore worked out afresh, and one that has ended meanwhile disappears.
    const redirect = (await _get(request, redirectAnswer).catch(noAnswer)) ?? getState().link.linkRedirectData
    dispatch(knownRedirect(redirect))
  },
)

function knownRedirect(redirect: BioRedirectRecord | undefined) {
  // No status means that there is nothing to show, and the record is dropped with it. The
  // comparison is with undefined, so a status of 0 would still count.
  const status = redirect && redirectStatus(redirect)
  return setLinkRedirectData(redirect && status !== undefined ? { ...redirect, status } : undefined)
}

/** A redirection begins and ends while the editor is open. */
export const followRedirect = (dispatch: AppDispatch, getState: () => RootState) => {
  const redirect = getState().link.linkRedirectData
  // The store is written only when the status has changed, so this can be called often without
  // needless updates.
  if (redirect && redirectStatus(redirect) !== redirect.status) dispatch(knownRedirect(redirect))
}

/** Saves where visitors are sent. False when the creator was told that it failed. */
export const postBioredirect = createAppAsyncThunk(
  'AddLink/postBioredirect',
  async (redirect: BioRedirectRecord, { dispatch, getState }) => {
    const say = (mentionText: string) => void dispatch(showMention({ mentionText, isUrgent: true }))
    try {
      // The fields are picked one by one because the record may carry a status, which is not to be
      // sent.
      const { redirectUrl, startTime, endTime, timezone } = redirect
      const request = { userId: accountId(getState().userInfo), redirectUrl, startTime, endTime, timezone }
      const { err } = await _post({ ...request, apiUrl: REDIRECT, bio: true, inTurn: true }, saveAnswer)
      // A request that succeeds can still bring a refusal in err, so its status is looked at too.
      // An empty message gives way to the general text.
      say(err.status === 'OK' ? 'Success!' : err.message || OFFLINEDESC.SAVEERROR)
      if (err.status !== 'OK') return false
      // The reload is awaited, so the store is up to date by the time the caller gets true.
      await dispatch(getBioredirect())
      return true
    } catch (error) {
      const failure = requestFailure(error)
      // Failures that are thrown are told here, those inside an answer by say above; both end in
      // false.
      dispatch(tellFailure(failure))
      // It may run all the same.
      if (failure.isCutOff) void dispatch(getBioredirect())
      return false
    }
  },
)
