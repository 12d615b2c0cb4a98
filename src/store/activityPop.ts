import { createSlice } from '@reduxjs/toolkit'
import type { BubbleMessage, GiftPicture, PopId, ProgramRewards, TrafficSource } from '@/types/activityPop'
import { setters } from './setters'

const NO_SOURCE: TrafficSource = { title: '', socialTraffic: 0 }

const initialState = {
  showActivityPopVisible: false,
  activityPopId: '' as PopId | '',
  /** The invitation for guests may open. */
  needFirstPop: false,
  /** What the creator answered last. */
  currentSourceFrom: NO_SOURCE,
  rewards: { totalReward: '0', signUpReward: '0', programReward: '0', firstOrderReward: '0' } as ProgramRewards,
  questionDetail: [] as TrafficSource[],
  /** 1 while the question is open, 0 once it is answered, -1 until it is known. */
  getCurrentQuestionSatus: -1,
  /** The congratulation has never been shown to this account. */
  completeSignUpPop: false,

  /** Of the referral activity; -1 until it is known. */
  runtimeStatus: -1,
  /** There is an activity: it runs, will start or has just ended. */
  currentActivityStatus: false,
  activityMaster: false,

  giftPicStatus: { imageURL: '', directURL: '' } as GiftPicture,
  clickFromStatus: false,
  /** The messages of the last look, and the one on show. */
  localPopGroup: [] as BubbleMessage[],
  popDetailGroup: {} as Partial<BubbleMessage>,

  /** Somebody has pulled Home down since it was entered. */
  homeFetching: false,
}

export const activityPopSlice = createSlice({
  name: 'ActivityPop',
  initialState,
  reducers: {
    ...setters(initialState),
    clearPopInfo(state) {
      state.activityPopId = ''
      state.showActivityPopVisible = false
    },
  },
})

export const {
  clearPopInfo,
  setActivityMaster,
  setActivityPopId,
  setClickFromStatus,
  setCompleteSignUpPop,
  setCurrentActivityStatus,
  setCurrentSourceFrom,
  setGetCurrentQuestionSatus,
  setGiftPicStatus,
  setHomeFetching,
  setLocalPopGroup,
  setNeedFirstPop,
  setPopDetailGroup,
  setQuestionDetail,
  setRewards,
  setRuntimeStatus,
  setShowActivityPopVisible,
} = activityPopSlice.actions
