import { waitFor } from '@testing-library/react-native'
import { appForEachTest } from '@/actions/appOnServices.fake'
import { searchProduct as searchFeed, stopSearchingProducts } from '@/actions/product/product'
import { rootStore } from '@/store/rootStore'
import { product } from '@/utils/answers/product'
import { sleep } from '@/utils/sleep'
import { closeActivity, openActivity } from './activity'
import { openProduct, stopRecommending } from './recommend'
import { searchProduct, stopSearchingStore } from './search'

const app = appForEachTest('u-ana')
const { dispatch, getState } = rootStore

test('what a screen of the store still waits for when it is left never arrives', async () => {
  await app.fail({ path: '/kelpa/*', delayMs: 300, times: 9 })
  const item = product({ sku: { skuProductId: 'p1' } })

  const searches = [dispatch(searchFeed()), dispatch(searchProduct())]
  const key = dispatch(openProduct({ item, index: 0, from: 'KELPA_STORE' }))
  dispatch(openActivity('act1'))
  await waitFor(async () => expect(await app.requests('/kelpa/*')).toHaveLength(5))
  stopSearchingProducts()
  stopSearchingStore()
  stopRecommending(key)
  dispatch(closeActivity('act1'))
  await Promise.all([...searches, sleep(400)])

  const { kelpaStore, product: feed } = getState()
  const { recommendData } = kelpaStore.recommendMap[key] ?? {}
  expect([feed.productList, kelpaStore.productList, recommendData, kelpaStore.secondeTabs]).toEqual([{}, {}, {}, []])
})
