import { appForEachTest } from '@/actions/appOnServices.fake'
import { productJump } from '@/actions/product/productJump'
import { OFFLINEDESC } from '@/core/messages/OFFLINEDESC'
import { rootStore } from '@/store/rootStore'
import { feedCategory } from '@/store/storeCategory'
import { getKelpaStoreCategory } from './arrangement'
import { cleanFavoritesInvalid } from './cleanFavoritesInvalid'

const { dispatch, getState } = rootStore

const app = appForEachTest('u-ana')

test.each([
  ['are removed', {}, 'Invalid products removed.'],
  ['are none', { status: 400 }, 'No invalid products found.'],
  ['can’t be asked for', { drop: true }, OFFLINEDESC.OFFINTERENT],
])('the creator is told when invalid products %s', async (_, fault, text) => {
  const path = '/kelpa/v2/product-gateway/favorites/invalid'
  if (Object.keys(fault).length) await app.fail({ method: 'DELETE', path, times: 1, ...fault })
  await dispatch(cleanFavoritesInvalid())
  expect(getState().mention.mentionText).toBe(text)
})

test('a link opens the store in its category, which the filters know too', async () => {
  dispatch(productJump({ categoryId: '2' }))
  await dispatch(getKelpaStoreCategory()) // as a guest's first session does
  expect(getState().filterIndex.searchIndexParams.categoryIds).toEqual(['2'])
  expect(feedCategory(getState())?.name).toBe('Shoes')
  expect(getState().kelpaStore.kelpaStoreSearchParams.categoryIds).toEqual(['2'])
})
