import { requestFailure } from '@/core/client/requestFailure'
import { showRefusal } from '@/core/messages/showRefusal'
import { setIncreaseReward, setLastRewards, setShowRewards } from '@/store/fission'
import { type AppDispatch, createAppAsyncThunk, type RootState } from '@/store/rootStore'
import type { Id } from '@/types/common'
import type { ReferralTask } from '@/types/referral'
import { REWRAD_STATUS, type RewardsOf, RUNTIME_STATUS } from '@/types/referralCodes'
import { claimAnswer } from '@/utils/answers/referral'
import { tellActivity } from './activityCenter'
import { getApprenticeTaskListInfo, getEarlyTerminationActivity, getFissionInfo } from './fission'

const TOAST_TIME = 2000

/** Ends the toast in view; the next one has its own time. */
let toastEnd: ReturnType<typeof setTimeout> | undefined

/** What is being claimed, until its new state is there. */
const underWay = new Set<Id | RewardsOf>()

interface Claim {
  /** A second press while it is under way asks for the same thing. */
  key: Id | RewardsOf
  path: string
  body: object
  /** Dollars; the service names the sum of several. */
  reward?: string
  showSlide: boolean
}

/** Claims a reward, congratulates, and shows what has become of the figures and tasks. */
const claim =
  ({ key, path, body, reward, showSlide }: Claim) =>
  async (dispatch: AppDispatch, getState: () => RootState) => {
    if (underWay.has(key)) return
    underWay.add(key)
    const { fissionInfo, fissionDesc, runtimeStatus } = getState().fission
    const isInviter = fissionInfo.master === true
    const { cashRewards } = (isInviter ? fissionInfo.masterInfo : fissionInfo.apprenticeInfo) ?? {}
    try {
      const answer = await tellActivity(path, claimAnswer, body)
      const earned = reward ?? answer.reward
      // Nothing is left when the answer to an earlier claim was lost.
      if (Number(earned)) {
        dispatch(setLastRewards(Number(cashRewards) || 0))
        dispatch(setIncreaseReward(earned))
        dispatch(setShowRewards({ showToast: true, showSlide }))
        clearTimeout(toastEnd)
        toastEnd = setTimeout(() => dispatch(setShowRewards({ showToast: false, showSlide: false })), TOAST_TIME)
      }
    } catch (error) {
      dispatch(showRefusal(requestFailure(error)))
    }
    // Also after a failure: the claim may have counted, and only its answer was lost.
    const isRunning = runtimeStatus === RUNTIME_STATUS.RUNNING
    await Promise.all([
      dispatch(getFissionInfo()),
      isRunning && isInviter && dispatch(getApprenticeTaskListInfo({ aid: fissionDesc.aid })),
      !isRunning && dispatch(getEarlyTerminationActivity()),
    ])
    underWay.delete(key)
  }

/** Claims the reward of one task. */
export const setReceiveReward = createAppAsyncThunk(
  'Fission/setReceiveReward',
  ({ taskRecordID, reward }: Pick<ReferralTask, 'taskRecordID' | 'reward'>, { dispatch }) =>
    dispatch(claim({ key: taskRecordID, path: 'receiveReward', body: { taskRecordID }, reward, showSlide: true })),
)

/** Claims all rewards of a kind. */
export const setReceiveAllReward = createAppAsyncThunk(
  'Fission/setReceiveAllReward',
  (runtimeStatus: RewardsOf, { dispatch }) => {
    const showSlide = runtimeStatus !== REWRAD_STATUS.EXPIRED
    return dispatch(claim({ key: runtimeStatus, path: 'batchReceiveReward', body: { runtimeStatus }, showSlide }))
  },
)
