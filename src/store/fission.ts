import { createSlice } from '@reduxjs/toolkit'
import type { Id } from '@/types/common'
import type {
  CurrentActivity,
  Invitee,
  PastReward,
  ReferralActivity,
  ReferralTask,
  ReferralUser,
} from '@/types/referral'
import { setters } from './setters'

/** Gone once the referral screen is left. */
const visit = {
  fissionInfo: {} as Partial<ReferralUser>,
  /** The invited creator's own tasks. */
  apprenticeInfo: {} as { taskList?: ReferralTask[] },
  expiredActivityReward: { hasReward: false, reward: '' } as PastReward,
  /** Whom an inviter has brought. */
  apprenticeTaskListInfo: [] as Invitee[],
  apprenticeTaskListInfoHasMore: true,
}

const initialState = {
  ...visit,
  /** Stays up when there is no campaign: the screen closes. */
  fetchingFissionInfo: false,
  runtimeStatus: 0,
  /** Seconds until the campaign begins; -1 when nobody could be asked. */
  countdown: 0,
  fissionDesc: {} as Partial<ReferralActivity>,
  /** The journal asks for this campaign; 0 while it isn't known. */
  fissionAid: 0 as Id | 0,
  earlyTermination: { isEarly: false, title: '', content: '' } as CurrentActivity['earlyTermination'],
  terminationActivityDesc: '',

  fetchingApprenticeTaskListInfo: false,
  /** Whom she has brought have something left to claim. */
  hasRewardClaim: false,

  /** The toast after a claim, and beside it the balance that counts up. */
  showRewards: { showToast: false, showSlide: false },
  /** Dollars of the last claim, as the service wrote them. */
  increaseReward: '',
  /** The balance before it. */
  lastRewards: 0,
}

export const fissionSlice = createSlice({
  name: 'Fission',
  initialState,
  reducers: {
    ...setters(initialState),
    cleanFissionData: state => ({ ...state, ...visit }),
  },
})

export const {
  cleanFissionData,
  setApprenticeInfo,
  setApprenticeTaskListInfo,
  setApprenticeTaskListInfoHasMore,
  setCountdown,
  setEarlyTermination,
  setExpiredActivityReward,
  setFetchingApprenticeTaskListInfo,
  setFetchingFissionInfo,
  setFissionAid,
  setFissionDesc,
  setFissionInfo,
  setHasRewardClaim,
  setIncreaseReward,
  setLastRewards,
  setRuntimeStatus,
  setShowRewards,
  setTerminationActivityDesc,
} = fissionSlice.actions
