import type { FastifyInstance } from 'fastify'
import type { Id } from '@/types/common'
import type { CurrentActivity, JournalEntry, ReferralUser } from '@/types/referral'
import { notFound } from '../http/refusals'
import { numberedPage, type PageQuery } from '../paging'
import { drawn } from '../pictures/drawings'
import { CLAIMED, COMPLETED, today } from '../seed/referral'
import { type Account, now, type World } from '../world'

const INVITE_CODE_TASK = 3
/** Which rewards "claim all" takes. */
const OF_PAST_ACTIVITY = 1

const answer = (data: object) => ({ code: 0, msg: '', data })
const refused = (msg: string) => ({ code: 1, msg, data: {} })

/** The campaign that pays creators for inviting others. */
export function activityService(server: FastifyInstance, world: World) {
  const program = () => world.referral

  server.get('/fission/runtimeActivityStatus', () => {
    const { runtimeStatus, countdown } = program()
    return answer({ runtimeStatus, countdown, hasOngoingAct: runtimeStatus === 1 })
  })

  server.get('/fission/user', ({ account }) => {
    const { isInviter, inviteCode, inviteCount } = account.referral
    const cashRewards = dollars(paidRewards(account))
    const user: ReferralUser = {
      master: isInviter,
      masterInfo: { inviteCode, inviteCount, cashRewards },
      apprenticeInfo: { cashRewards, becomeMasterStatus: isInviter ? 0 : 1 },
    }
    return answer(user)
  })

  server.get('/fission/currentActivity', ({ account }) => {
    const { activity, earlyTermination } = program()
    const current: CurrentActivity = { activity, earlyTermination, pastActivityReward: pastRewardOf(account) }
    return answer(current)
  })

  server.get('/fission/expiredActivity', ({ account }) =>
    answer({ activity: { describe: program().closingText }, pastActivityReward: pastRewardOf(account) }),
  )

  server.get('/fission/activityTaskList', ({ account }) => answer({ taskList: account.referral.tasks }))

  server.get<{ Querystring: PageQuery }>('/fission/apprenticeTaskDetailList', ({ account, query }) => {
    const { invitees } = account.referral
    return answer({
      pagination: { total: invitees.length },
      hasRewardClaim: claimable(account).length > 0,
      taskDetailList: numberedPage(invitees, query),
    })
  })

  server.get<{ Querystring: PageQuery }>('/fission/taskJournalList', ({ account, query }) => {
    const { journal } = account.referral
    const pagination = { total: journal.length, count: Number(query.count ?? 15) }
    return answer({ taskJournalList: numberedPage(journal, query), pagination })
  })

  // The app shows a message once for each sign.
  server.get('/fission/taskStatusToast', ({ account: { referral } }) =>
    answer({ hasToast: referral.news !== '', uniqueSign: referral.news, msg: referral.news }),
  )

  server.post<{ Body: { taskRecordID: Id } }>('/fission/receiveReward', ({ account, body }) => {
    const reward = rewardsOf(account).find(({ taskRecordID }) => taskRecordID === body.taskRecordID)
    if (!reward) throw notFound('This reward')
    if (reward.status === COMPLETED) claim(account, [reward])
    return answer({})
  })

  server.post<{ Body: { runtimeStatus: number } }>('/fission/batchReceiveReward', ({ account, body }) => {
    const { referral } = account
    if (body.runtimeStatus === OF_PAST_ACTIVITY) {
      const reward = Number(referral.pastReward)
      if (reward) pay(account, { reward: referral.pastReward, title: 'Earlier event' })
      referral.pastReward = ''
      return { ...answer({}), reward }
    }
    const rewards = claimable(account)
    claim(account, rewards)
    return { ...answer({}), reward: rewards.reduce((sum, { reward }) => sum + Number(reward), 0) }
  })

  server.post<{ Body: { inviteCode: string } }>('/fission/invitecode', ({ account, body: { inviteCode } }) => {
    const inviter = Object.values(world.accounts).find(({ referral }) => referral.inviteCode === inviteCode)
    const task = account.referral.tasks.find(({ taskType }) => taskType === INVITE_CODE_TASK)
    if (inviter === account) return refused("You can't use your own code.")
    if (!inviter) return refused('This invite code does not exist.')
    if (!task || task.status === COMPLETED || task.status === CLAIMED) return refused('You have used a code already.')

    task.status = COMPLETED
    inviter.referral.inviteCount++
    return { ...answer({}), msg: 'Welcome! Your reward is waiting.' }
  })

  server.post('/fission/becomeMaster', ({ account }) => {
    account.referral.isInviter = true
    return answer({})
  })

  server.post<{ Body: { taskRecordID: Id } }>('/fission/abandonTask', ({ account, body }) => {
    const { referral } = account
    referral.tasks = referral.tasks.filter(({ taskRecordID }) => taskRecordID !== body.taskRecordID)
    return answer({})
  })

  server.get('/fission/questionStatus', ({ account }) =>
    answer({ needAnswer: account.referral.isQuestionOpen ? 1 : 0 }),
  )
  server.get('/fission/question', () =>
    answer({ items: socialTraffic.map(([title, code]) => ({ title, socialTraffic: code })) }),
  )
  server.post('/fission/questionAnswer', ({ account }) => {
    account.referral.isQuestionOpen = false
    return answer({})
  })

  server.get('/fission/banner', () =>
    answer({ totalReward: '30', signUpReward: '5', programReward: '10', firstOrderReward: '15' }),
  )

  server.get('/badgeConf', () => {
    const picture = drawn('gift', {})
    return answer({ imageURL: picture, imageFoldUrl: picture, directURL: 'Fission' })
  })
  server.get('/bubble/status', () => answer([{ msg: '<b>$30</b> for new creators', remindType: 1 }]))
}

const socialTraffic: [title: string, code: number][] = [
  ['Instagram', 1],
  ['TikTok', 2],
  ['Youtube', 3],
  ['Pinterest', 4],
  ['Blog', 5],
  ['Facebook', 6],
  ['Twitter', 7],
  ['Groups / Others', 0],
]

interface Reward {
  title: string
  reward: string
  status: number
  taskRecordID: Id
}

/** Of the creator's own tasks and of everybody invited. */
const rewardsOf = ({ referral }: Account): Reward[] => [
  ...referral.tasks.flatMap(task => [task, ...(task.subtask ?? [])]),
  ...referral.invitees.flatMap(({ taskList }) => taskList),
]

const claimable = ({ referral }: Account) =>
  referral.invitees.flatMap(({ taskList }) => taskList).filter(({ status }) => status === COMPLETED)

function claim(account: Account, rewards: Reward[]) {
  for (const reward of rewards) {
    reward.status = CLAIMED
    pay(account, reward)
  }
}

function pay(account: Account, { title, reward, taskRecordID }: Pick<Reward, 'title' | 'reward'> & Partial<Reward>) {
  const invitee = account.referral.invitees.find(({ taskList }) =>
    taskList.some(task => task.taskRecordID === taskRecordID),
  )
  const { username, icon } = invitee?.apprenticeInfo ?? { username: account.user.name, icon: '' }
  const entry: JournalEntry = {
    creatorInfo: { icon, username },
    taskName: title,
    reward,
    createTime: today(),
    status: CLAIMED,
  }
  account.referral.journal.unshift(entry)
  account.transactions.unshift({
    amount: Math.round(Number(reward) * 100),
    action: 'TransactionActionIn',
    sourceType: 'SourceTypeActivity',
    state: 'TransactionStateSuccess',
    eventStartUtc: now(),
    updatedUtc: now(),
    extra: { activityUser: username, activityName: title, activityDates: today() },
  })
}

const pastRewardOf = ({ referral: { pastReward } }: Account) => ({ hasReward: pastReward !== '', reward: pastReward })

const paidRewards = ({ transactions }: Account) =>
  transactions
    .filter(({ sourceType, state }) => sourceType === 'SourceTypeActivity' && state === 'TransactionStateSuccess')
    .reduce((sum, { amount }) => sum + amount, 0)

const dollars = (cents: number) => (cents / 100).toFixed(2)
