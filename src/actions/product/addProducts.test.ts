import { waitFor } from '@testing-library/react-native'
import { appForEachTest } from '@/actions/appOnServices.fake'
import { OFFLINEDESC } from '@/core/messages/OFFLINEDESC'
import { showAlert } from '@/core/messages/showAlert'
import { setItemCollectionDetailList } from '@/store/collections'
import { setCurrentSearchPosition } from '@/store/editorPosition'
import { setCurrentEditPost, setPostList } from '@/store/post'
import { setConvertedProducts, setProductItemChecked, setProductList } from '@/store/product'
import { rootStore } from '@/store/rootStore'
import type { FeedEntry } from '@/types/feed'
import { addProductsToMasnory, addProductsToPost } from './addProducts'
import { beginProductSearch } from './beginProductSearch'
import { deleteProductFromPost } from './deleteProductFromPost'
import { searchProduct } from './product'
import { productJump } from './productJump'

jest.mock('@/core/messages/showAlert')

const { dispatch, getState } = rootStore

const app = appForEachTest('u-ana')
let entry: FeedEntry & { type: 'Post' }
beforeEach(() => {
  const feed = structuredClone(app.world.accounts['u-ana']?.feed ?? [])
  entry = feed.find(({ type, data }) => type === 'Post' && !data.products.length) as typeof entry
  dispatch(setPostList({ data: feed }))
  dispatch(setItemCollectionDetailList({ data: { id: 'c1', data: [entry] } }))
  dispatch(setCurrentEditPost({ item: entry, index: feed.indexOf(entry) }))
  dispatch(setCurrentSearchPosition('ADD_PRODUCT_TO_POST'))
})

/** The post as the feed, the open collection and the editor show it. */
function copies() {
  const { collections, post } = getState()
  const shown = [
    post.postList.data?.find(({ id }) => id === entry.id),
    collections.itemCollectionDetailList.data?.data[0],
    post.currentEditPost.item,
  ]
  return shown.map(item => item?.type === 'Post' && [item.data.status, item.data.products.length])
}

const pick = (...rows: number[]) => {
  for (const index of rows) dispatch(setProductItemChecked({ index, value: true }))
}

test('a converted product among others leaves their list, and is on the post whatever the answer names', async () => {
  await dispatch(searchProduct())
  const [first, ...others] = getState().product.productList.data ?? []
  if (first) dispatch(setProductList({ data: [{ ...first, from: 'Converts' }, ...others] }))
  pick(0)
  await app.fail({ path: '/kelpa/v1/posts/*', status: 200, body: {} })
  await dispatch(addProductsToPost({ list: 'BioSearchMySaved' }))
  expect(copies()).toEqual(Array(3).fill(['PostTypesDisplay', 1]))
  expect(getState().product.productList.data).toHaveLength(15)
  expect(await app.requests('/kelpa/v1/posts/*')).toMatchObject([{ body: { verb: '' } }])
})

test('products that are added late leave the next list alone, which is still on its way', async () => {
  await dispatch(searchProduct())
  pick(0)
  await app.fail({ path: '/kelpa/v1/posts/*', delayMs: 100 })
  const adding = dispatch(addProductsToPost())
  await app.fail({ path: '/kelpa/v2/product-gateway/search', delayMs: 400 })
  dispatch(beginProductSearch('dress'))
  const searching = dispatch(searchProduct())
  await adding
  expect(getState().product).toMatchObject({ productListEmptyForAddAll: false, productListDone: false })
  await searching
})

test('products that are added late stay in the store that was opened meanwhile', async () => {
  await dispatch(searchProduct())
  pick(0)
  await app.fail({ path: '/kelpa/v1/posts/*', delayMs: 400 })
  const adding = dispatch(addProductsToPost())
  dispatch(productJump())
  await waitFor(() => expect(getState().product.productListDone).toBe(true))
  await adding
  expect(getState().product.productList.data).toHaveLength(16)
})

test('the first products publish a post wherever it shows, and taking the last one off ends that', async () => {
  await dispatch(searchProduct())
  pick(0, 2)
  await Promise.all([dispatch(addProductsToPost()), dispatch(addProductsToPost())])
  expect(copies()).toEqual(Array(3).fill(['PostTypesDisplay', 2]))
  expect(showAlert).toHaveBeenLastCalledWith(expect.objectContaining({ desc: 'Post published.' }))
  expect(getState().product).toMatchObject({ productList: { data: { length: 14 } }, productListCheckedCount: 0 })
  expect(await app.requests('/kelpa/v1/posts/*')).toHaveLength(1)

  const { item } = getState().post.currentEditPost
  const [first, last] = item?.type === 'Post' ? item.data.products : []
  await app.fail({ method: 'DELETE', path: '/kelpa/v1/posts/*', status: 400 })
  const takeOff = async (product = first) => product && dispatch(deleteProductFromPost({ item: product }))
  await takeOff()
  expect(getState().mention.mentionText).toBe(OFFLINEDESC.SAVEERROR)
  const removal = takeOff()
  dispatch(setCurrentEditPost({})) // she has closed it meanwhile
  await removal
  expect(showAlert).toHaveBeenLastCalledWith(expect.objectContaining({ desc: 'Post published.' }))
  const open = getState().post.postList.data?.find(({ data }) => 'id' in data && data.id === entry.data.id)
  dispatch(setCurrentEditPost({ item: open }))
  await takeOff(last)
  expect(copies()).toEqual(Array(3).fill(['PostUnpublished', 0]))
  expect(showAlert).toHaveBeenLastCalledWith(expect.objectContaining({ desc: 'Post unpublished.' }))
})

test('products are on their post also when only the answer was lost', async () => {
  await dispatch(searchProduct())
  pick(0)
  const stored = app.world.accounts['u-ana']?.feed.find(({ id }) => id === entry.id)
  if (stored?.type === 'Post') stored.data.products = getState().product.productList.data?.slice(0, 1) ?? []
  await app.fail({ path: '/kelpa/v1/posts/*', drop: true })
  await dispatch(addProductsToPost())
  expect(copies()).toEqual(Array(3).fill(['PostTypesDisplay', 1]))
  expect(getState().mention.mentionText).toBe('Added')
})

test('products go into the shop and stay in the list, unticked; after a failure still ticked', async () => {
  dispatch(setCurrentSearchPosition('ADD_PRODUCT_TO_MASONRY'))
  await dispatch(searchProduct())
  pick(0, 1)
  await app.fail({ method: 'POST', path: '/kelpa/v2/feeds', status: 400 })
  await dispatch(addProductsToMasnory())
  expect(getState().product.productListCheckedCount).toBe(2)

  const before = app.world.accounts['u-ana']?.feed.length ?? 0
  await dispatch(addProductsToMasnory())
  expect(app.world.accounts['u-ana']?.feed).toHaveLength(before + 2)
  expect(getState().product).toMatchObject({ productList: { data: { length: 16 } }, productListCheckedCount: 0 })
})

test('the product of a converted link stays in its list, and is never added twice', async () => {
  const [data, ...recommends] = Object.values(app.world.products)
    .slice(0, 3)
    .map(({ product }) => product)
  if (!data) throw new Error('The world has no products')
  const answer = {
    data: { ...data, from: 'Converts' as const },
    recommends: [data, ...recommends],
    existInPost: false,
    allRecommendInPost: false,
  }
  dispatch(setConvertedProducts(answer))
  pick(0, 1, 2)
  const list = 'BioConvertProductList'
  await dispatch(addProductsToPost({ list }))
  expect(getState().product).toMatchObject({
    productList: { data: [{ existInPost: true }], allAddedToPost: true },
    productListCheckedCount: 0,
  })
  await dispatch(addProductsToPost({ list }))
  expect(copies()).toEqual(Array(3).fill(['PostTypesDisplay', 3]))
  expect(await app.requests('/kelpa/v1/posts/*')).toMatchObject([{ body: { verb: 'add' } }])
})
