/** @jest-environment node */
import type { MetricsAnswer, MetricsList, PostMetrics } from '@/types/metrics'
import type { BillSummary, Transaction } from '@/types/money'
import { startOfDay } from './days'
import { newVisitor } from './visitor.fake'
import { now } from './world'

const DAY = 24 * 3600

async function anna() {
  const ana = newVisitor()
  await ana.signIn('ana01')
  return ana
}

test("Anna's figures are sums of her transactions", async () => {
  const ana = await anna()
  const { body } = await ana.get<BillSummary>('/main/kelpa/v1/bill/summary')
  expect(body).toEqual({
    amount: [
      { sourceType: 'SourceTypeOrder', successAmount: 30000, pendingAmount: 32500, failureAmount: 1500 },
      { sourceType: 'SourceTypeActivity', successAmount: 1250, pendingAmount: 300, failureAmount: 0 },
      { sourceType: 'SourceTypeWithdrawal', successAmount: 10000, pendingAmount: 0, failureAmount: 0 },
    ],
    currentBalance: 21250,
  })

  const query =
    'sourceType=SourceTypeOrder&state=TransactionStatePending&sortField=AMOUNT&sortOrder=DESC&startUtc=0&endUtc=0'
  const pending = await ana.get<{ data: Transaction[] }>(`/main/kelpa/v1/bill/transactions?${query}&page=3&count=10`)
  expect(pending.body).toMatchObject({ data: { length: 5, 4: { amount: 100 } }, pagination: { total: 25 } })

  const lastDay = await ana.get<BillSummary>(`/main/kelpa/v2/bill/summary?startUtc=${now() - DAY}&endUtc=${now()}`)
  expect(lastDay.body.amount[0]?.pendingAmount).toBe(800)
})

test('the metrics of days, platforms and posts add up to the same totals', async () => {
  const ana = await anna()
  const tomorrow = startOfDay(now()) + DAY
  const range = `beginDate=${tomorrow - 30 * DAY}&endDate=${tomorrow}`
  const core = async (query = '') =>
    (await ana.get<MetricsAnswer>(`/bio/kelpa/v3/metrics/user/core?${range}${query}`)).body
  const clicksOf = ({ daily }: MetricsAnswer, name: string) =>
    daily[name]?.daily.reduce((sum, { clicks }) => sum + clicks, 0)

  const all = await core()
  const { socialType, ...total } = all.total
  expect(socialType).toEqual(['SocialInstagram', 'SocialTikTok', 'SocialOthers'])
  expect(clicksOf(all, 'Total')).toBe(total.clicks)

  const some = await core('&socialType=SocialTikTok&socialType=SocialOthers')
  expect(Object.keys(some.daily)).toEqual(['TikTok', 'Others'])
  expect((clicksOf(some, 'TikTok') ?? 0) + (clicksOf(some, 'Others') ?? 0)).toBe(some.total.clicks)

  const posts = await ana.get<MetricsList<PostMetrics>>(`/bio/kelpa/v3/metrics/user/post?${range}&page=1&pageSize=20`)
  expect(posts.body).toMatchObject({ pagination: { total: 11 }, total })
  expect(posts.body.data.reduce((sum, { commission }) => sum + commission, 0)).toBe(total.commissions)
})

test('a claimed reward is paid once, and the journal names who brought it', async () => {
  const ana = await anna()
  const claimAll = async () =>
    (await ana.post('/activity/kelpa/v1/activitycenter/fission/batchReceiveReward', { runtimeStatus: 2 })).body
  const rewards = async () => (await ana.get('/activity/kelpa/v1/activitycenter/fission/user')).body

  expect(await rewards()).toMatchObject({
    data: { master: true, masterInfo: { cashRewards: '12.50', inviteCount: 11 } },
  })
  expect(await claimAll()).toMatchObject({ code: 0, reward: 2 })
  expect(await claimAll()).toMatchObject({ code: 0, reward: 0 })
  expect(await rewards()).toMatchObject({ data: { masterInfo: { cashRewards: '14.50' } } })

  const { invitees, journal } = ana.world.accounts['u-ana']?.referral ?? {}
  expect(journal?.[0]?.creatorInfo.username).toBe(invitees?.[1]?.apprenticeInfo.username)
})
