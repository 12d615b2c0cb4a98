// What the activity service means by its numbers.

/** Of the campaign itself. */
export const RUNTIME_STATUS = {
  RUNNING: 1,
  WILL_START: 2,
  HAS_FINISHED: 3,
  HAS_FINISHED_NORMAL: 4,
  NO_ACT: 5,
} as const

/** The campaign as a creator's own record is asked for. */
const USER_ACT_STATUS = { RUNNING: 0, WILL_START: 1, HAS_FINISHED: 2 } as const

const USER_STATUS_OF: Record<number, number> = {
  [RUNTIME_STATUS.WILL_START]: USER_ACT_STATUS.WILL_START,
  [RUNTIME_STATUS.HAS_FINISHED_NORMAL]: USER_ACT_STATUS.WILL_START,
  [RUNTIME_STATUS.HAS_FINISHED]: USER_ACT_STATUS.HAS_FINISHED,
}

export const getUserStatus = (runtimeStatus: number) => USER_STATUS_OF[runtimeStatus] ?? USER_ACT_STATUS.RUNNING

/** Which rewards are claimed all at once: those of earlier campaigns, or those that invited creators bring now. */
export const REWRAD_STATUS = { EXPIRED: 1, ONGOING: 2 } as const
export type RewardsOf = (typeof REWRAD_STATUS)[keyof typeof REWRAD_STATUS]

export const TASK_STATUS = {
  Undone: 2,
  /** Its reward can be claimed. */
  Completed: 3,
  InProgress: 4,
  Claimed: 5,
} as const

/** Whether a creator has done what a task wants. */
export const isTaskDone = (status: number) => status === TASK_STATUS.Completed || status === TASK_STATUS.Claimed

/** What a task is about; those inside a group need no code. */
export const TASK_TYPES = { ToBeAnInviter: -1, FillInviteCode: 3, FirstOrder: 10 } as const

/** Where a task stands: by itself, or in one of the two groups. */
export const SPECIAL_COLUMN = { Single: 1, Bio: 2, Links: 3 } as const

/** How a piece of the rules is drawn. */
export const RULE_TYPE = { Normal: 0, Bold: 1, IconBtn: 2, TextBtn: 3, Italic: 4 } as const

/** Whether a new creator has said where their followers come from. */
export const QUESTIONS_STATUS = { DONE: 0, UNDONE: 1 } as const
