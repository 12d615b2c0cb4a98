import type { CurrentActivity, Invitee, JournalEntry, ReferralTask, ReferralUser } from '@/types/referral'
import { flag, listOf, maybe, number, type Reader, recordOf, text } from '@/utils/read'

const segments = listOf(recordOf({ content: text, attribute: listOf(number), display: maybe(text) }))

export const referralUser = recordOf<ReferralUser>({
  master: flag,
  masterInfo: recordOf({ inviteCode: text, inviteCount: number, cashRewards: text }),
  apprenticeInfo: recordOf({ cashRewards: text, becomeMasterStatus: value => (number(value) === 1 ? 1 : 0) }),
})

export const currentActivity = recordOf<CurrentActivity>({
  activity: recordOf({
    aid: text,
    startTime: text,
    endTime: text,
    endDetailTime: text,
    terms: text,
    stepDescribe: listOf(
      recordOf({ content: segments, subStepDescribe: maybe(listOf(recordOf({ content: segments }))) }),
    ),
  }),
  pastActivityReward: recordOf({ hasReward: flag, reward: text }),
  earlyTermination: recordOf({ isEarly: flag, title: text, content: text }),
})

export const referralTask: Reader<ReferralTask> = recordOf<ReferralTask>({
  specialColumn: number,
  taskType: number,
  status: number,
  title: text,
  reward: text,
  taskRecordID: text,
  aid: text,
  taskID: text,
  subtask: maybe(value => listOf(referralTask)(value)),
  args: recordOf({ content: maybe(text), headDesc: maybe(text), bottomDesc: maybe(text), step: maybe(text) }),
})

export const invitee = recordOf<Invitee>({
  fillInviteCodeTime: text,
  apprenticeInfo: recordOf({ icon: text, username: text, creatorCid: text }),
  taskList: listOf(
    recordOf({
      title: text,
      status: number,
      reward: text,
      taskRecordID: text,
      specialColumn: number,
      subtask: maybe(listOf(recordOf({ title: text, status: number }))),
    }),
  ),
})

export const journalEntry = recordOf<JournalEntry>({
  creatorInfo: recordOf({ icon: text, username: text }),
  taskName: text,
  reward: text,
  createTime: text,
  status: number,
})
