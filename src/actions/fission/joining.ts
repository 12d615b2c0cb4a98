import { showLoading } from '@/actions/app/loading'
import { showMention } from '@/actions/app/mention'
import { noAnswer } from '@/core/client/requestFailure'
import { type AppDispatch, createAppAsyncThunk } from '@/store/rootStore'
import type { ReferralTask } from '@/types/referral'
import { verdict } from '@/utils/answers/referral'
import { tellActivity } from './activityCenter'
import { getApprenticeInfo, getFissionInfo } from './fission'

/** Tells the service something while the loading layer is up. */
const tell = (path: string, body?: object) => async (dispatch: AppDispatch) => {
  void dispatch(showLoading(true))
  const answer = await tellActivity(path, verdict, body).catch(noAnswer)
  void dispatch(showLoading(false))
  return answer
}

/** Enters the code of the creator who invited this one. */
export const setInviteCode = createAppAsyncThunk(
  'Fission/setInviteCode',
  async ({ inviteCode }: { inviteCode: string }, { dispatch }) => {
    const answer = await dispatch(tell('invitecode', { inviteCode }))
    if (answer?.msg) void dispatch(showMention({ mentionText: answer.msg, mentionId: 'inviteCodeError' }))
    if (answer?.code === 0) await dispatch(getFissionInfo())
  },
)

/** Makes an invited creator one who invites others. */
export const toBeAnInviter = createAppAsyncThunk('Fission/toBeAnInviter', async (_: undefined, { dispatch }) => {
  const answer = await dispatch(tell('becomeMaster'))
  if (answer?.code === 0) await dispatch(getFissionInfo())
})

/** Takes a task that the creator will not do off the list. */
export const abandonTask = createAppAsyncThunk(
  'Fission/abandonTask',
  async ({ taskRecordID }: Pick<ReferralTask, 'taskRecordID'>, { dispatch, getState }) => {
    const { aid = '' } = getState().fission.fissionDesc
    const answer = await dispatch(tell('abandonTask', { taskRecordID }))
    if (answer?.code === 0) await dispatch(getApprenticeInfo({ aid }))
  },
)
