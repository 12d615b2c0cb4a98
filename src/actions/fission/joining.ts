import { whileLoading } from '@/actions/whileLoading'
import { requestFailure } from '@/core/client/requestFailure'
import { OFFLINEDESC } from '@/core/messages/OFFLINEDESC'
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

/** Enters the code of the creator who invited this one. */
export const setInviteCode = createAppAsyncThunk(
  'Fission/setInviteCode',
  async ({ inviteCode }: { inviteCode: string }, { dispatch, getState }) => {
    const answer = await dispatch(tell('invitecode', verdict, { inviteCode }))
    const isAccepted = answer?.code === 0
    const words = answer && (answer.msg || (!isAccepted && OFFLINEDESC.SAVEERROR))
    if (words) void dispatch(showMention({ mentionText: words, isUrgent: true }))
    if (isAccepted) await dispatch(getFissionInfo())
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
