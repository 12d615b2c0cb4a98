import type { Id } from './common'

// Amounts are texts in dollars ("0.50"), times are shown as they come. `referralCodes.ts` says what the numbers mean.

export interface RuntimeActivity {
  runtimeStatus: number
  /** Seconds until the campaign begins. */
  countdown: number
}

export interface ReferralUser {
  /** Decides between the inviter's and the invitee's page. */
  master: boolean
  masterInfo: { inviteCode: string; inviteCount: number; cashRewards: string }
  /** A `becomeMasterStatus` of 1 offers to become an inviter. */
  apprenticeInfo: { cashRewards: string; becomeMasterStatus: 0 | 1 }
}

export interface CurrentActivity {
  activity: ReferralActivity
  pastActivityReward: PastReward
  earlyTermination: { isEarly: boolean; title: string; content: string }
}

export interface ExpiredActivity {
  activity: { describe: string }
  pastActivityReward: PastReward
}

export interface ReferralActivity {
  aid: Id
  startTime: string
  endTime: string
  /** The closing moment in Pacific Time. */
  endDetailTime: string
  terms: string
  stepDescribe: { content: RuleSegment[]; subStepDescribe?: { content: RuleSegment[] }[] }[]
}

export interface RuleSegment {
  content: string
  /** 0 plain, 1 bold, 2 the invite code, 3 a button titled `display` that copies the content. */
  attribute: number[]
  display?: string
}

export interface PastReward {
  hasReward: boolean
  reward: string
}

export interface ReferralTask {
  specialColumn: number
  taskType: number
  status: number
  title: string
  /** Empty when the task carries none. */
  reward: string
  taskRecordID: string
  aid: Id
  taskID: string
  subtask?: ReferralTask[]
  /** `step` is the JSON text of a list of `ReferralStep`. */
  args: { content?: string; headDesc?: string; bottomDesc?: string; step?: string }
}

export interface ReferralStep {
  title: string
  desc: string
  current: number
  total: number
  important?: boolean
  links?: { title: string; data: { url: string; count: number }[] }
}

/** One of the creators that somebody invited. */
export interface Invitee {
  fillInviteCodeTime: string
  apprenticeInfo: { icon: string; username: string; creatorCid: Id }
  taskList: {
    title: string
    status: number
    reward: string
    taskRecordID: string
    specialColumn: number
    subtask?: { title: string; status: number }[]
  }[]
}

export interface InviteePage {
  taskDetailList: Invitee[]
  pagination: { total?: number }
  /** Whether any invited creator brings a reward that can be claimed. */
  hasRewardClaim: boolean
}

export interface JournalEntry {
  creatorInfo: { icon: string; username: string }
  taskName: string
  reward: string
  createTime: string
  /** 3 successful, 4 ongoing, 5 claimed. */
  status: number
}

export interface JournalPage {
  taskJournalList: JournalEntry[]
  pagination: { total: number; count: number }
}
