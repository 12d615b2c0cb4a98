import { _get, _post } from '@/core/client/client'
import type { ApiResponse } from '@/core/client/RequestOptions'
import { setting } from '@/core/setting'
import { userRecord } from '@/utils/answers/account'
import { collection, collectionPage, feedPage, socialMedia } from '@/utils/answers/feed'
import { retailerFloor, storeFloor } from '@/utils/answers/floors'
import { lessonList } from '@/utils/answers/lessons'
import { linkMetrics, metricsAnswer, metricsListOf, postMetrics, productMetrics } from '@/utils/answers/metrics'
import { billSummary, transaction } from '@/utils/answers/money'
import { pageOf } from '@/utils/answers/page'
import { brand, category, convertAnswer, product, productPage } from '@/utils/answers/product'
import { answerOf, currentActivity, inviteePage, journalPage, referralUser, taskList } from '@/utils/answers/referral'
import { retailer } from '@/utils/answers/retailers'
import { shareCard } from '@/utils/answers/share'
import { template } from '@/utils/answers/template'
import { RequestError } from '@/utils/RequestError'
import type { Reader } from '@/utils/read'
import { openAppOnServices } from './appOnServices.fake'

let app: Awaited<ReturnType<typeof openAppOnServices>>
beforeAll(async () => {
  app = await openAppOnServices()
  app.comeBackAs('u-ana')
})
afterAll(() => app.close())

function expectUnchanged(read: Reader<unknown>, { data }: ApiResponse) {
  expect(read(data.data)).toEqual(data.data)
  expect(JSON.stringify(data.data).length).toBeGreaterThan(60)
}

test.each<[string, 'main' | 'user' | 'bio' | 'activity', Reader<unknown>]>([
  ['/kelpa/v2/who', 'user', userRecord],
  ['/kelpa/v2/bio/templates', 'bio', pageOf(template)],
  ['/kelpa/v2/bio/card/bio', 'bio', shareCard],
  ['/kelpa/v1/third-party/Instagram/medias', 'bio', pageOf(socialMedia)],
  ['/kelpa/v3/metrics/user/core', 'bio', metricsAnswer],
  ['/kelpa/v3/metrics/user/post', 'bio', metricsListOf(postMetrics)],
  ['/kelpa/v3/metrics/user/product', 'bio', metricsListOf(productMetrics)],
  ['/kelpa/v3/metrics/user/link', 'bio', metricsListOf(linkMetrics)],
  ['/kelpa/v2/feeds', 'main', feedPage],
  ['/kelpa/v2/feeds/collections', 'main', pageOf(collection)],
  ['/kelpa/v2/categories', 'main', pageOf(category)],
  ['/kelpa/v2/brands', 'main', pageOf(brand)],
  ['/kelpa/v2/retailers', 'main', pageOf(retailer)],
  ['/kelpa/v1/banner/banners', 'main', pageOf(storeFloor)],
  ['/kelpa/v2/banner/banners', 'main', pageOf(retailerFloor)],
  ['/kelpa/v1/creator/center', 'main', lessonList],
  ['/kelpa/v2/bill/summary', 'main', billSummary],
  ['/kelpa/v1/bill/transactions', 'main', pageOf(transaction)],
  ['/kelpa/v1/activitycenter/fission/user', 'activity', answerOf(referralUser)],
  ['/kelpa/v1/activitycenter/fission/currentActivity', 'activity', answerOf(currentActivity)],
  ['/kelpa/v1/activitycenter/fission/activityTaskList', 'activity', answerOf(taskList)],
  ['/kelpa/v1/activitycenter/fission/apprenticeTaskDetailList', 'activity', answerOf(inviteePage)],
  ['/kelpa/v1/activitycenter/fission/taskJournalList', 'activity', answerOf(journalPage)],
])('a good answer of %s is read as it came', async (apiUrl, service, read) => {
  const host = service === 'activity' ? setting('ACTIVITY_HOST') : undefined
  expectUnchanged(read, await _get({ apiUrl, [service]: true, host }))
})

const PRODUCTS = '/kelpa/v2/product-gateway'

test('a page of products is read as it came', async () => {
  expectUnchanged(productPage, await _post({ apiUrl: `${PRODUCTS}/search`, pageSize: 16, cursor: '', query: 'dress' }))
})

test('a recommended product tells what it earns where all others do', async () => {
  const productUrl = 'https://delphine.example/p/1'
  const { recommends } = await _post({ apiUrl: `${PRODUCTS}/converts`, productUrl }, convertAnswer)
  expect(recommends[0]?.commission).toMatchObject({ commissionType: 'Percentage', commissionMax: 15 })
})

test('a price without a symbol is in dollars, and a rate is shown as it came', () => {
  const { sku, commission } = product({ sku: { price: { price: '1999' } }, commission: { commissionMax: '5-8' } })
  expect(sku.price).toMatchObject({ price: 1999, symbol: '$' })
  expect(commission.commissionMax).toBe('5-8')
  expect(product({ sku: { price: { symbol: '' } } }).sku.price.symbol).toBe('')
})

test('what an answer lacks is not taken for something else', () => {
  const shops = { '@type': 'example/quorvelin.kelpa.v2.banner.BannerResource.RetailerCollection', title: 'Shops' }
  const newKind = { '@type': 'NewCollection', title: 'New shops', retailers: null }
  const { resources } = retailerFloor({ data: { resources: [shops, newKind] } }).data
  expect(resources).toEqual([shops, newKind].map(floor => ({ ...floor, retailers: [] })))
  const entries = [{ type: 'Quiz', data: { id: '1' } }, { type: 'Post' }, null]
  expect(collectionPage({ data: { data: entries } }).data.data).toMatchObject([{ type: 'Post' }])
  const { commission } = product({ commission: { commissionType: 'Percentage' } })
  expect(commission).not.toHaveProperty('commissionMax') // 0 says that the shop pays nothing
  expect(commission).not.toHaveProperty('countries')
})

test.each([
  ['a creator without her id', () => userRecord({})],
  ['a referral without her role', () => answerOf(referralUser)({ code: 0, data: {} })],
  ['a refusal', () => answerOf(taskList)({ code: 7, msg: 'Not for you.' })],
])('nothing that is held makes way for %s', (_, read) => expect(read).toThrow(RequestError))
