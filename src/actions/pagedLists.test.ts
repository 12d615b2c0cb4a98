import { Alert } from 'react-native'
import { rootStore } from '@/store/rootStore'
import { appForEachTest } from './appOnServices.fake'
import { getPostList, getPostListLoadMore } from './bio/post'
import { searchProduct, searchProductLoadMore } from './product/product'
import { getRetailersList, getRetailersListLoadMore } from './retailers/retailers'

const { dispatch, getState } = rootStore

const app = appForEachTest('u-ana')

test('the shop is loaded page by page', async () => {
  await dispatch(getPostList())
  expect(getState().post).toMatchObject({ postListHasMore: true, postList: { data: { length: 10 } } })
  // on another device the first entry is unpinned: it comes again on a further page
  const feed = app.world.accounts['u-ana']?.feed ?? []
  const pinned = feed.findIndex(({ isTop }) => isTop)
  feed.push(...feed.splice(pinned, 1).map(entry => ({ ...entry, isTop: false })))
  while (getState().post.postListHasMore) await dispatch(getPostListLoadMore())

  const entries = app.world.accounts['u-ana']?.feed.map(({ id }) => id)
  const loaded = getState().post.postList.data?.map(({ id }) => id)
  expect(loaded?.sort()).toEqual(entries?.sort())
  const query = { count: '10', isRetProduct: 'true', isSharePage: 'false' }
  const [first, second] = await app.requests('/kelpa/v2/feeds')
  expect(first?.query).toEqual(query)
  expect(second?.query).toEqual({ ...query, cursor: expect.any(String) })
})

test('retailers are loaded page by page, and from the first one when they are asked for anew', async () => {
  const [shop] = Object.values(app.world.retailers)
  for (let number = 0; shop && number < 30; number++)
    app.world.retailers[`r-${number}`] = { ...shop, id: `r-${number}` }
  const all = Object.values(app.world.retailers).filter(({ method }) => method === 'Percentage')

  await dispatch(getRetailersList())
  while (getState().retailers.retailersListHasMore) await dispatch(getRetailersListLoadMore())
  expect(getState().retailers.retailersList.data?.map(({ id }) => id)).toEqual(all.map(({ id }) => id))

  await dispatch(getRetailersList())
  expect(getState().retailers.retailersList.data).toHaveLength(15)
})

test.each([
  ['/kelpa/v2/feeds', () => dispatch(getPostList()), () => dispatch(getPostListLoadMore())],
  ['/kelpa/v2/product-gateway/search', () => dispatch(searchProduct()), () => dispatch(searchProductLoadMore())],
])('%s: a further page that fails again and again raises one alert', async (path, load, loadMore) => {
  const alert = jest.spyOn(Alert, 'alert').mockClear().mockImplementation()
  const close = () => alert.mock.lastCall?.[2]?.[0]?.onPress?.()
  await load()
  await app.fail({ path, status: 500, times: 3 })
  for (let time = 0; time < 3; time++) {
    await loadMore()
    close()
  }
  expect(alert).toHaveBeenCalledTimes(1)

  await load()
  await app.fail({ path, status: 500 })
  await loadMore()
  expect(alert).toHaveBeenCalledTimes(2)
})
