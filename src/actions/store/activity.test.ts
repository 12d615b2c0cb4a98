import { appForEachTest } from '@/actions/appOnServices.fake'
import { setActivityId, setTabId } from '@/store/kelpaStore'
import { rootStore } from '@/store/rootStore'
import { getTabProducts } from './activity'

const app = appForEachTest('u-ana')
const { dispatch, getState } = rootStore

test('a campaign shows only rows that have a product', async () => {
  const data = [{}, { product: null }, { product: { sku: { skuProductId: 'p1' } } }]
  await app.fail({ path: '/kelpa/v1/activitys/*', status: 200, body: { data } })
  dispatch(setActivityId('act1'))
  dispatch(setTabId('shoes'))
  await dispatch(getTabProducts())
  expect(getState().kelpaStore.productTabList.act1shoes?.data).toHaveLength(1)
})
