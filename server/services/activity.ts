import type { FastifyInstance } from 'fastify'
import type { Id } from '@/types/common'
import type { CurrentActivity, ReferralUser } from '@/types/referral'
import { REWRAD_STATUS } from '@/types/referralCodes'
import { notFound } from '../http/refusals'
import { numberedPage, type PageQuery } from '../paging'
import { drawn } from '../pictures/drawings'
import {
  answerQuestion,
  cashRewards,
  claim,
  claimable,
  claimPastReward,
  inviteesOf,
  journalOf,
  leaveInvitees,
  pastRewardOf,
  rewardsOf,
  tasksOf,
  today,
} from '../referral'
import { rulesFor } from '../seed/referral'
import type { Account, World } from '../world'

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
    const { isInviter, inviteCode } = account.referral
    const user: ReferralUser = {
      master: isInviter,
      masterInfo: { inviteCode, inviteCount: inviteesOf(world, account).length, cashRewards: cashRewards(account) },
      apprenticeInfo: { cashRewards: cashRewards(account), becomeMasterStatus: isInviter ? 0 : 1 },
    }
    return answer(user)
  })

  const pastActivityReward = (account: Account) => {
    const { hasReward, reward } = pastRewardOf(world, account)
    return { hasReward, reward }
  }

  server.get('/fission/currentActivity', ({ account }) => {
    const { activity, earlyTermination } = program()
    const current: CurrentActivity = {
      activity: { ...activity, stepDescribe: rulesFor(account.referral.inviteCode) },
      earlyTermination,
      pastActivityReward: pastActivityReward(account),
    }
    return answer(current)
  })

  server.get('/fission/expiredActivity', ({ account }) =>
    answer({ activity: { describe: program().closingText }, pastActivityReward: pastActivityReward(account) }),
  )

  server.get('/fission/activityTaskList', ({ account }) => answer({ taskList: tasksOf(world, account) }))

  server.get<{ Querystring: PageQuery }>('/fission/apprenticeTaskDetailList', ({ account, query }) => {
    const invitees = inviteesOf(world, account)
    return answer({
      pagination: { total: invitees.length },
      hasRewardClaim: claimable(world, account).length > 0,
      taskDetailList: numberedPage(invitees, query),
    })
  })

  server.get<{ Querystring: PageQuery }>('/fission/taskJournalList', ({ account, query }) => {
    const journal = journalOf(world, account)
    const pagination = { total: journal.length, count: Number(query.count ?? 15) }
    return answer({ taskJournalList: numberedPage(journal, query), pagination })
  })

  // The app shows a message once for each sign.
  server.get('/fission/taskStatusToast', ({ account: { referral } }) =>
    answer({ hasToast: referral.news !== '', uniqueSign: referral.news, msg: referral.news }),
  )

  server.post<{ Body: { taskRecordID: Id } }>('/fission/receiveReward', ({ account, body }) => {
    const rewards = rewardsOf(world, account).filter(({ taskRecordID }) => taskRecordID === body.taskRecordID)
    if (!rewards.length) throw notFound('This reward')
    claim(account, rewards)
    return answer({})
  })

  server.post<{ Body: { runtimeStatus: number } }>('/fission/batchReceiveReward', ({ account, body }) => {
    const isPast = body.runtimeStatus === REWRAD_STATUS.EXPIRED
    const reward = isPast ? claimPastReward(world, account) : claim(account, claimable(world, account))
    return { ...answer({}), reward }
  })

  server.post<{ Body: { inviteCode: string } }>('/fission/invitecode', ({ account, body: { inviteCode } }) => {
    const { user, referral } = account
    const code = inviteCode.trim().toUpperCase()
    const inviter = Object.values(world.accounts).find(({ referral }) => referral.inviteCode === code)
    if (inviter === account) return refused("You can't use your own code.")
    if (!inviter?.referral.isInviter) return refused('This invite code does not exist.')
    if (referral.invitedBy) return refused('You have used a code already.')

    Object.assign(referral, { invitedBy: inviter.user.id, invitedOn: today() })
    inviter.referral.news = `<b>${user.name}</b> has joined with your code.`
    return { ...answer({}), msg: 'Welcome! Your reward is waiting.' }
  })

  // What an invited creator has earned until then can still be claimed.
  server.post('/fission/becomeMaster', ({ account }) => {
    leaveInvitees(world, account)
    return answer({})
  })

  server.post<{ Body: { taskRecordID: Id } }>('/fission/abandonTask', ({ account }) => {
    account.referral.hasNoCode = true
    return answer({})
  })

  server.get('/fission/questionStatus', ({ account }) =>
    answer({ needAnswer: account.referral.isQuestionOpen ? 1 : 0 }),
  )
  server.get('/fission/question', () =>
    answer({ items: socialTraffic.map(([title, code]) => ({ title, socialTraffic: code })) }),
  )
  server.post('/fission/questionAnswer', ({ account }) => {
    answerQuestion(account)
    return answer({})
  })

  // As the tasks pay: 10 dollars for the page or for links, 15 for the first order.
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
