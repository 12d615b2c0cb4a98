/** The pop-ups that lead a new creator into the referral programme, in their order. */
export type PopId = 'firstInvite' | 'completeSignUp' | 'goQuestionsPop' | 'goPlatformPop'

/** An answer to the question where a creator's followers come from. */
export interface TrafficSource {
  title: string
  socialTraffic: number
}

/** Dollars, as the service writes them. */
export interface ProgramRewards {
  totalReward: string
  signUpReward: string
  programReward: string
  firstOrderReward: string
}

/** The present that floats over Home. */
export interface GiftPicture {
  imageURL: string
  /** While the list moves. */
  imageFoldUrl?: string
  /** The screen that it leads to. */
  directURL: string
}

export interface BubbleMessage {
  /** Words between <b> and </b> are bold. */
  msg: string
  remindType: number
}
