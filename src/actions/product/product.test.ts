import { waitFor } from '@testing-library/react-native'
import { appForEachTest } from '@/actions/appOnServices.fake'
import { searchProduct as searchStore } from '@/actions/store/search'
import { setIsStopJump } from '@/store/camera'
import { setCurrentSearchPosition } from '@/store/editorPosition'
import { setSearchProductListQuery as setStoreQuery } from '@/store/kelpaStore'
import { setCurrentEditPost } from '@/store/post'
import { setConvertedProducts, setProductItemChecked, setSearchProductListQuery } from '@/store/product'
import { rootStore } from '@/store/rootStore'
import { feedEntry } from '@/utils/answers/feed'
import { product } from '@/utils/answers/product'
import { sleep } from '@/utils/sleep'
import { beginProductSearch } from './beginProductSearch'
import { loadStore } from './loadStore'
import { searchMySaved, searchProduct, searchProductByPicture, searchProductLoadMore, searchRecomend } from './product'
import { productJump } from './productJump'

const { dispatch, getState } = rootStore
const PATH = '/kelpa/v2/product-gateway'

const app = appForEachTest('u-ana')

const titles = (page: { data?: { sku: { title: string } }[] }) => page.data?.map(({ sku }) => sku.title)

const searchFor = (query: string) => {
  dispatch(setSearchProductListQuery(query))
  return dispatch(searchProduct())
}

function editPost() {
  const item = feedEntry({ type: 'Post', data: { id: 'p1', cover: { url: 'https://media.example/cover' } } })
  dispatch(setCurrentSearchPosition('ADD_PRODUCT_TO_POST'))
  dispatch(setCurrentEditPost({ item, index: 0 }))
}

test('whatever answers late, the list shows the last wish, and the store’s own results come too', async () => {
  await app.fail({ path: `${PATH}/collection/search`, delayMs: 150 })
  dispatch(setStoreQuery('boot'))
  const older = [dispatch(searchMySaved()), searchFor('dress'), dispatch(searchStore())]
  const newest = searchFor('lip')
  expect(getState().product).toMatchObject({ fetchingProductList: true, productListError: false })
  await Promise.all([...older, newest])

  const { kelpaStore, product } = getState()
  for (const title of titles(product.productList) ?? []) expect(title).toMatch(/lip/i)
  for (const title of titles(kelpaStore.productList) ?? []) expect(title).toMatch(/boot/i)
  expect(product.productList.data).not.toHaveLength(0)
  expect(kelpaStore.productList.data).not.toHaveLength(0)
  expect(product).toMatchObject({ fetchingProductList: false, productListError: false })
})

test('what is ticked while a further page loads stays ticked, and is all that counts', async () => {
  await searchFor('')
  dispatch(setProductItemChecked({ index: 0, value: true }))
  await app.fail({ path: `${PATH}/search`, delayMs: 30 })
  const further = dispatch(searchProductLoadMore())
  dispatch(setProductItemChecked({ index: 1, value: true }))
  await further

  const { productList, productListCheckedCount } = getState().product
  expect(productList.data).toHaveLength(32)
  expect(productList.data?.flatMap(({ checked }, index) => (checked ? index : []))).toEqual([0, 1])
  expect(productListCheckedCount).toBe(2)

  const reload = dispatch(searchProduct())
  await dispatch(searchProductLoadMore())
  await reload
  expect(getState().product).toMatchObject({ productList: { data: { length: 16 } }, productListCheckedCount: 0 })
  expect(await app.requests(`${PATH}/search`)).toHaveLength(3)
})

test('a page without a row is followed by the next one', async () => {
  const empty = { data: [], pagination: { cursor: Object.keys(app.world.products)[3] } }
  await app.fail({ path: `${PATH}/search`, status: 200, body: empty })
  await searchFor('')
  const { data, brands } = getState().product.productList
  expect(data).toHaveLength(16)
  expect(brands).not.toHaveLength(0)
})

test('a further page adds only products that the list lacks, each once', async () => {
  await searchFor('')
  const held = getState().product.productList.data ?? []
  const found = (skuProductId?: string) => ({ sku: { skuProductId } })
  const data = [found(held[15]?.sku.skuProductId), found('new'), found('new'), found(), { sku: null }]
  await app.fail({ path: `${PATH}/search`, status: 200, body: { data } })
  await dispatch(searchProductLoadMore())
  expect(
    getState()
      .product.productList.data?.slice(15)
      .map(({ sku }) => sku.skuProductId),
  ).toEqual([held[15]?.sku.skuProductId, 'new'])
})

test('the store shows its own products again after others were looked for elsewhere', async () => {
  await app.fail({ path: '/kelpa/v1/banner/banners', delayMs: 1000 }) // its floors are still on their way
  dispatch(productJump())
  dispatch(beginProductSearch())
  editPost()
  await searchFor('lip')
  dispatch(loadStore())
  await waitFor(() => expect(getState().product.fetchingProductList).toBe(false))
  const searches = await app.requests(`${PATH}/search`)
  expect(searches.map(({ body }) => body)).toMatchObject([
    { query: 'lip', postId: 'p1' },
    { query: '', postId: 0 },
  ])
})

test.each([{}, { status: 404 }])(
  'a search that ends late (%j) leaves a link converted meanwhile alone',
  async fault => {
    await app.fail({ path: `${PATH}/search`, delayMs: 50, ...fault })
    const search = searchFor('lip')
    const data = product({ sku: { skuProductId: 'converted' } })
    dispatch(setConvertedProducts({ ...getState().convert.convertData, data, recommends: [] } as never))
    await search
    expect(getState().product.productList.data).toEqual([data])
  },
)

test('a link to a category that the store no longer has shows all products', async () => {
  dispatch(productJump({ categoryId: 'gone' }))
  await waitFor(() => expect(getState().product.productList.data).toHaveLength(16))
  expect(getState().product.searchParams.categoryIds).toEqual([])
})

test('products for a post are looked for with the post and its cover', async () => {
  editPost()
  await dispatch(searchRecomend())

  const [request] = await app.requests(`${PATH}/recommend-by-post`)
  expect(request?.body).toMatchObject({
    postId: 'p1',
    postImageUrls: ['https://media.example/cover'],
    pageSize: 20,
  })
  expect(getState().product.productListHasMore).toBe(false)
})

test.each([
  ['opens its results once the scan has had its time', false, ['VisualSearchListForBio']],
  ['opens nothing when the scan was closed after the answer', true, []],
])('a picture search %s', async (_, isClosed, visited) => {
  const open = () => app.moveOn(screen => screen.navigate('VisualSearchListForBio'))
  const search = dispatch(searchProductByPicture({ open, startTime: Date.now() - 2500 }))
  while (!getState().product.productListDone) await sleep(5)
  expect(app.visited).toEqual([])
  dispatch(setIsStopJump(isClosed))
  await search
  expect(app.visited).toEqual(visited)
})
