import { appForEachTest } from '@/actions/appOnServices.fake'
import { searchProduct } from '@/actions/product/product'
import { setActivityId } from '@/store/kelpaStore'
import { rootStore } from '@/store/rootStore'
import type { Product } from '@/types/product'
import { getSecondTabs } from './activity'
import { getFloorDataList } from './arrangement'
import {
  deleteFavoritesForMySavedList,
  favoritesForFloor,
  favoritesForSearch,
  favoritesForSearchList,
} from './favorites'
import { openProduct, searchRecomend } from './recommend'
import { searchMySaved, searchProduct as searchStore } from './search'

const { dispatch, getState } = rootStore
const FAVORITES = '/kelpa/v2/product-gateway/favorites'

const app = appForEachTest('u-ana')

const savedIds = () => app.world.accounts['u-ana']?.savedProducts ?? []
const feed = () => getState().product.productList.data ?? []
const saved = () => getState().kelpaStore.kelpaStoreMySavedList
const idOf = ({ sku }: Product) => sku.skuProductId
const notSaved = (list: Product[]) => list.filter(product => !product.isCollect) as [Product, Product]

test('a heart shows in every list at once, and back again when its request fails', async () => {
  await dispatch(getFloorDataList())
  const item = getState().kelpaStore.floorList.data?.[1]?.products?.[0]?.data as Product
  dispatch(setActivityId('act1'))
  await Promise.all([dispatch(searchProduct()), dispatch(searchStore()), dispatch(getSecondTabs())])
  const opened = { item, index: 0, from: 'KELPA_STORE_FLOOR' } as const
  const key = dispatch(openProduct(opened))
  await dispatch(searchRecomend({ item: opened }))

  /** Of each place that shows the product. */
  const hearts = () => {
    const { floorList, productList, recommendMap } = getState().kelpaStore
    const lists = [
      feed(),
      productList.data ?? [],
      floorList.data?.flatMap(({ products = [] }) => products.map(({ data }) => data)) ?? [],
      Object.values(recommendMap).map(({ productItem }) => productItem.item),
    ]
    return lists.flatMap(list => list.filter(product => idOf(product) === key)).map(({ isCollect }) => isCollect)
  }
  expect(hearts()).toEqual([false, false, false, false])

  const saving = dispatch(favoritesForFloor({ item, index: 0 }))
  expect(hearts()).toEqual([true, true, true, true])
  await saving
  expect(savedIds()).toContain(key)

  await app.fail({ method: 'DELETE', path: `${FAVORITES}/*`, status: 500, times: 1 })
  const removing = dispatch(favoritesForSearch({ key }))
  expect(hearts()).toEqual([false, false, false, false])
  await removing
  expect(hearts()).toEqual([true, true, true, true])
})

test('quick hearts all reach the service, and quick taps on one end as the last was meant', async () => {
  await dispatch(searchProduct())
  const [one, other] = notSaved(feed())
  const tapOne = () =>
    dispatch(favoritesForSearchList({ item: feed().find(product => idOf(product) === idOf(one)) ?? one, index: 0 }))
  await Promise.all([tapOne(), dispatch(favoritesForSearchList({ item: other, index: 1 })), tapOne(), tapOne()])
  expect(savedIds()).toEqual(expect.arrayContaining([idOf(one), idOf(other)]))

  await Promise.all([tapOne(), tapOne(), tapOne()])
  expect(savedIds()).not.toContain(idOf(one))
})

test('"My saved" loses a product once the service has let it go, and goes on with its next page', async () => {
  await dispatch(searchMySaved())
  const total = saved().collectTotal ?? 0
  const [first, ...others] = saved().data as [Product, ...Product[]]

  await app.fail({ method: 'DELETE', path: `${FAVORITES}/*`, status: 500, times: 1 })
  await dispatch(deleteFavoritesForMySavedList({ item: first, index: 0 }))
  expect(saved().data?.map(idOf)).toEqual([first, ...others].map(idOf))

  await app.fail({ method: 'DELETE', path: `${FAVORITES}/*`, delayMs: 100 })
  const removing = dispatch(deleteFavoritesForMySavedList({ item: first, index: 0 }))
  await Promise.all([removing, dispatch(searchMySaved())])
  expect(saved().collectTotal).toBe(total - 1)

  for (const item of others) await dispatch(deleteFavoritesForMySavedList({ item, index: 0 }))
  expect(saved().collectTotal).toBe(total - 6)
  while (getState().kelpaStore.fetchingKelpaStoreMySavedListLoadMore) await new Promise(setImmediate)
  expect(saved().data?.map(idOf)).toEqual(savedIds())
})
