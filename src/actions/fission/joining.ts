import { whileLoading } from '@/actions/whileLoading'
import { requestFailure } from '@/core/client/requestFailure'
import { showMention } from '@/core/messages/showMention'
import { showRefusal } from '@/core/messages/showRefusal'
import { type AppDispatch, createAppAsyncThunk } from '@/store/rootStore'
import type { ReferralTask } from '@/types/referral'
import { agreement, verdict } from '@/utils/answers/referral'
import type { Reader } from '@/utils/read'
import { tellActivity } from './activityCenter'
import { getApprenticeInfo, getFissionInfo } from './fission'

// What was refused or got no answer may have counted all the same, at an earlier try: each step asks what holds now.

/** Tells the service something, and the creator why it refuses. */
const tell =
  <Answer>(path: string, read: Reader<Answer>, body?: object) =>
  (dispatch: AppDispatch) =>
    whileLoading(() => tellActivity(path, read, body)).catch(error => void dispatch(showRefusal(requestFailure(error))))

/** Shown in its own words, whatever they are; a "no" without any counts as a failed request. */
const spokenVerdict: typeof verdict = body => (verdict(body).msg ? verdict : agreement)(body)

/** Enters the code of the creator who invited this one. */
export const setInviteCode = createAppAsyncThunk(
  'Fission/setInviteCode',
  async ({ inviteCode }: { inviteCode: string }, { dispatch, getState }) => {
    const answer = await dispatch(tell('invitecode', spokenVerdict, { inviteCode }))
    if (answer?.msg) void dispatch(showMention({ mentionText: answer.msg, isUrgent: true }))
    if (answer?.code === 0) await dispatch(getFissionInfo())
    else await dispatch(getApprenticeInfo({ aid: getState().fission.fissionDesc.aid ?? '' }))
  },
)

/** Makes an invited creator one who invites others. */
export const toBeAnInviter = createAppAsyncThunk('Fission/toBeAnInviter', async (_: undefined, { dispatch }) => {
  await dispatch(tell('becomeMaster', agreement))
  await dispatch(getFissionInfo())
})

/** Takes a task that the creator will not do off the list. */
export const abandonTask = createAppAsyncThunk(
  'Fission/abandonTask',
  async ({ taskRecordID }: Pick<ReferralTask, 'taskRecordID'>, { dispatch, getState }) => {
    const { aid = '' } = getState().fission.fissionDesc
    await dispatch(tell('abandonTask', agreement, { taskRecordID }))
    await dispatch(getApprenticeInfo({ aid }))
  },
)
