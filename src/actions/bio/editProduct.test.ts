import { _put } from '@/core/client/client'
import { setChangeClickCollection, setItemCollectionDetailList } from '@/store/collections'
import { setCurrentEditPost, setPostList } from '@/store/post'
import { setCurrentEditProductNext } from '@/store/product'
import { rootStore } from '@/store/rootStore'
import { feedEntry } from '@/utils/answers/feed'
import { product as readProduct } from '@/utils/answers/product'
import { editConvertProductsForMasnory } from './editProduct'

jest.mock('@/core/client/client', () => ({ _put: jest.fn(async () => ({})) }))

const { dispatch, getState } = rootStore
const product = (title: string, skuProductId = '7') =>
  readProduct({ sku: { skuProductId, title, resource: { medias: [{ text: 'picture' }, { isButton: true }] } } })
const inShop = feedEntry({ id: 'e1', uniqueCode: 'u1', type: 'Product', data: product('old') })
const inPost = feedEntry({ id: 'e2', type: 'Post', data: { products: [product('other', '8'), product('old')] } })

test.each([
  ['the shop', false, '/kelpa/v2/feeds/e1'],
  ['a collection', true, '/kelpa/v2/feeds/u1'],
])('a changed product shows wherever it stands in %s', async (_, isCollection, apiUrl) => {
  const entries = [inShop, inPost]
  dispatch(setChangeClickCollection(isCollection))
  dispatch(setPostList({ data: entries }))
  dispatch(setItemCollectionDetailList({ data: { id: 'summer', data: entries } }))
  dispatch(setCurrentEditPost({ item: inShop, index: 0 }))
  dispatch(setCurrentEditProductNext({ data: product('new') }))
  await dispatch(editConvertProductsForMasnory())

  const { collections, post, product: state } = getState()
  const shown = isCollection ? collections.itemCollectionDetailList.data?.data : post.postList.data
  expect(shown).toMatchObject([
    { data: { sku: { title: 'new' } } },
    { data: { products: [{ sku: { title: 'other' } }, { sku: { title: 'new' } }] } },
  ])
  expect(state.currentEditProductNext).toEqual({})
  expect(jest.mocked(_put).mock.lastCall?.[0]).toMatchObject({
    apiUrl,
    data: { data: [{ skuId: 7, productInfo: { images: { medias: [{ text: 'picture' }] } } }] },
  })
})
