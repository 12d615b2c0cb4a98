import { whileLoading } from '@/actions/whileLoading'
import { noAnswer } from '@/core/client/requestFailure'
import { showMention } from '@/core/messages/showMention'
import { createAppAsyncThunk } from '@/store/rootStore'
import type { ReferralTask } from '@/types/referral'
import { verdict } from '@/utils/answers/referral'
import { tellActivity } from './activityCenter'
import { getApprenticeInfo, getFissionInfo } from './fission'

const tell = (path: string, body?: object) => whileLoading(() => tellActivity(path, verdict, body).catch(noAnswer))

/** Enters the code of the creator who invited this one. */
export const setInviteCode = createAppAsyncThunk(
  'Fission/setInviteCode',
  async ({ inviteCode }: { inviteCode: string }, { dispatch, getState }) => {
    const answer = await tell('invitecode', { inviteCode })
    if (answer?.msg) void dispatch(showMention({ mentionText: answer.msg }))
    if (answer?.code === 0) await dispatch(getFissionInfo())
    // An earlier try may have counted, and only its answer was lost.
    else if (answer) await dispatch(getApprenticeInfo({ aid: getState().fission.fissionDesc.aid ?? '' }))
  },
)

/** Makes an invited creator one who invites others. */
export const toBeAnInviter = createAppAsyncThunk('Fission/toBeAnInviter', async (_: undefined, { dispatch }) => {
  const answer = await tell('becomeMaster')
  if (answer?.code === 0) await dispatch(getFissionInfo())
})

/** Takes a task that the creator will not do off the list. */
export const abandonTask = createAppAsyncThunk(
  'Fission/abandonTask',
  async ({ taskRecordID }: Pick<ReferralTask, 'taskRecordID'>, { dispatch, getState }) => {
    const { aid = '' } = getState().fission.fissionDesc
    const answer = await tell('abandonTask', { taskRecordID })
    if (answer?.code === 0) await dispatch(getApprenticeInfo({ aid }))
  },
)
