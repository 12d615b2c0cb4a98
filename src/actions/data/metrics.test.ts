import { appForEachTest } from '@/actions/appOnServices.fake'
import { getBillSummary } from '@/actions/earnings/billSummary'
import { earningsFigures } from '@/actions/earnings/earningsFigures'
import { setRange } from '@/store/data'
import { rootStore } from '@/store/rootStore'
import { loadDetails, loadMoreDetails } from './details'
import { getDataSociaType, getMetricsUserCore, refreshFigures } from './metrics'

const app = appForEachTest('u-ana')
beforeEach(() => {
  dispatch(setRange({ beginDate: Date.now() - 20 * DAY, endDate: Date.now() }))
})

const { dispatch, getState } = rootStore
const DAY = 24 * 60 * 60 * 1000
const CORE = '/kelpa/v3/metrics/user/core'

test('a new range is looked at on all of its platforms, "Others" last; without an answer on those held', async () => {
  await dispatch(getDataSociaType())
  const { socialType, socialTypeChecks } = getState().data
  expect(socialType.at(-1)).toBe('SocialOthers')
  expect(socialTypeChecks).toEqual(['SocialAll'])

  await app.fail({ path: CORE, status: 503, times: 1 })
  await dispatch(getDataSociaType())
  expect(getState().data.socialTypeChecks).toEqual(socialTypeChecks)
  // a new list has the figures of the new range loaded
  expect(getState().data.socialTypeChecks).not.toBe(socialTypeChecks)
})

test('a year of commissions is what the orders have earned', async () => {
  dispatch(setRange({ beginDate: Date.now() - 365 * DAY, endDate: Date.now() }))
  await dispatch(getMetricsUserCore())
  await dispatch(getBillSummary({ isHome: false }))
  const { confirmed, pending } = earningsFigures(getState().home.billSummaryData)
  expect(getState().dataCoreMetricsSlice.metricsData.total?.commissions).toBe(confirmed + pending)
})

test('figures are those of the last range, however late the others come', async () => {
  await app.fail({ path: CORE, delayMs: 300, times: 1 })
  const older = dispatch(getMetricsUserCore())
  dispatch(setRange({ beginDate: Date.now() - DAY }))
  await dispatch(getMetricsUserCore())
  await older
  const total = () => getState().dataCoreMetricsSlice.metricsData.daily?.Total?.daily
  expect(total()).toHaveLength(2)

  await app.fail({ path: CORE, status: 503, times: 2 })
  await dispatch(getMetricsUserCore())
  expect(total()).toHaveLength(2) // a refresh that failed
  dispatch(setRange({ beginDate: Date.now() - 2 * DAY }))
  await dispatch(getMetricsUserCore())
  expect(total()).toBeUndefined()
})

test('a refresh after a night moves recent days on, which load by themselves', () => {
  const load = jest.fn()
  dispatch(setRange({ period: '7', beginDate: Date.now() - 8 * DAY, endDate: Date.now() - 2 * DAY }))
  dispatch(refreshFigures(load))
  expect(load).not.toHaveBeenCalled()
  expect(Date.now() - getState().data.endDate).toBeLessThan(1.1 * DAY)
  dispatch(refreshFigures(load))
  expect(load).toHaveBeenCalled()
})

test('the lists of posts come page by page and start anew after a failure', async () => {
  const posts = () => getState().dataDetail.postList
  await dispatch(loadDetails('postList'))
  await dispatch(loadMoreDetails('postList'))
  expect(posts().data).toHaveLength(posts().pagination.total)
  expect(posts().total.orders).toBe(posts().data.reduce((sum, { order }) => sum + order, 0))

  await app.fail({ path: '/kelpa/v3/metrics/user/post', status: 503, times: 1 })
  await dispatch(loadDetails('postList'))
  expect(posts()).toMatchObject({ data: [], hasFailed: true })
  await dispatch(loadDetails('postList'))
  expect(posts().data).toHaveLength(10)
})
