import type {
  CurrentActivity,
  ExpiredActivity,
  Invitee,
  InviteePage,
  JournalEntry,
  JournalPage,
  ReferralStep,
  ReferralTask,
  ReferralUser,
  RuntimeActivity,
} from '@/types/referral'
import { Refusal, RequestError } from '@/utils/RequestError'
import { flag, jsonOf, listOf, maybe, number, type Reader, recordOf, text } from '@/utils/read'

const segments = listOf(recordOf({ content: text, attribute: listOf(number), display: maybe(text) }))

interface Verdict {
  /** 0 means success. */
  code?: number
  msg: string
}

/** What it says to something that it was asked to do. */
export const verdict = recordOf<Verdict>({ code: maybe(number), msg: text })

/** For those who go on only if it was done: its "no" counts as a failed request. */
const agreed =
  <Answer extends Verdict>(read: Reader<Answer>): Reader<Answer> =>
  body => {
    const answer = read(body)
    if (answer.code) throw new Refusal({ code: answer.code, message: answer.msg })
    return answer
  }

export const agreement = agreed(verdict)

/** The activity service puts what was asked for into `data`. */
export const answerOf = <Data>(data: Reader<Data>) =>
  agreed(recordOf<Verdict & { data: Data }>({ code: maybe(number), msg: text, data }))

/** Most amounts are texts; a number among them is written like those. */
const dollars: Reader<string> = value => (typeof value === 'number' ? value.toFixed(2) : text(value) || '0')

export const claimAnswer = agreed(
  recordOf<Verdict & { reward: string }>({ code: maybe(number), msg: text, reward: dollars }),
)

export const runtimeActivity = recordOf<RuntimeActivity>({ runtimeStatus: number, countdown: number })

export const referralUser = recordOf<ReferralUser>({
  master(value) {
    if (typeof value !== 'boolean') throw new RequestError('The answer tells no role')
    return value
  },
  masterInfo: recordOf({ inviteCode: text, inviteCount: number, cashRewards: text }),
  apprenticeInfo: recordOf({ cashRewards: text, becomeMasterStatus: value => (number(value) === 1 ? 1 : 0) }),
})

const pastActivityReward = recordOf({ hasReward: flag, reward: text })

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
  pastActivityReward,
  earlyTermination: recordOf({ isEarly: flag, title: text, content: text }),
})

export const expiredActivity = recordOf<ExpiredActivity>({
  activity: recordOf({ describe: text }),
  pastActivityReward,
})

export const taskStatusToast = recordOf({ hasToast: flag, uniqueSign: text, msg: text })

const referralTask: Reader<ReferralTask> = recordOf<ReferralTask>({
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

const step = recordOf<ReferralStep>({
  title: text,
  desc: text,
  current: number,
  total: number,
  important: maybe(flag),
  links: maybe(recordOf({ title: text, data: listOf(recordOf({ url: text, count: number })) })),
})

/** The steps of a task, which come as JSON inside its texts. */
export const taskSteps = jsonOf(listOf(step))

export const taskList = recordOf<{ taskList: ReferralTask[] }>({ taskList: listOf(referralTask) })

const invitee = recordOf<Invitee>({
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

const journalEntry = recordOf<JournalEntry>({
  creatorInfo: recordOf({ icon: text, username: text }),
  taskName: text,
  reward: text,
  createTime: text,
  status: number,
})

export const inviteePage = recordOf<InviteePage>({
  taskDetailList: listOf(invitee),
  pagination: recordOf({ total: maybe(number) }),
  hasRewardClaim: flag,
})

export const journalPage = recordOf<JournalPage>({
  taskJournalList: listOf(journalEntry),
  pagination: recordOf({ total: number, count: number }),
})
