import { appForEachTest } from '@/actions/appOnServices.fake'
import { addProductsToPost } from '@/actions/product/addProducts'
import { showAlert } from '@/core/messages/showAlert'
import { setCurrentProductEditPosition, setCurrentSearchPosition } from '@/store/editorPosition'
import { setCurrentEditPost } from '@/store/post'
import { setProductItemChecked } from '@/store/product'
import { rootStore } from '@/store/rootStore'
import { forgetConversion, getConvertData } from './convert'

jest.mock('@/core/messages/showAlert')

const { dispatch, getState } = rootStore

const app = appForEachTest('u-ana')
beforeEach(() => {
  jest.mocked(showAlert).mockClear()
  dispatch(setCurrentProductEditPosition('FOR_BIO'))
  dispatch(setCurrentSearchPosition('ADD_PRODUCT_TO_POST'))
})

test('a product is found by its address, put on a post, and known there the next time', async () => {
  const item = app.world.accounts['u-ana']?.feed.find(({ type, data }) => type === 'Post' && !data.products.length)
  dispatch(setCurrentEditPost({ item: structuredClone(item), index: 0 }))
  const convert = () => dispatch(getConvertData({ url: 'https://acmeshoes.example/p/runner', moveOn: app.moveOn }))
  await convert()
  expect(app.visited).toEqual(['BioConvertProductList'])
  const [converted, ...recommended] = getState().product.productList.data ?? []
  expect([converted?.from, recommended.length]).toEqual(['Converts', 10])

  dispatch(setProductItemChecked({ index: 0, value: true }))
  await dispatch(addProductsToPost())
  await convert()
  expect(getState().product).toMatchObject({
    productList: { data: { 0: { checked: true, existInPost: true } } },
    productListCheckedCount: 0,
  })
})

test.each([
  ['a page without a product opens nothing', 'https://acmeshoes.example/sale', 0],
  ['a shop that is not supported is told of', 'https://unknown.example/p/1', 1],
])('%s', async (_, url, alerts) => {
  await dispatch(getConvertData({ url, moveOn: app.moveOn }))
  expect(app.visited).toEqual([])
  expect(showAlert).toHaveBeenCalledTimes(alerts)
  expect(getState().convert).toMatchObject({ fetchingConvert: false, convertDataDone: !alerts })
})

test('products that are found late leave the list alone that was opened over the shop', async () => {
  await dispatch(getConvertData({ url: 'https://acmeshoes.example/p/runner', moveOn() {} }))
  expect(getState().product.productList.data).toBeUndefined()
})

test.each([
  ['a link', { delayMs: 100 }],
  ['a failure', { delayMs: 100, status: 400 }],
])('%s that comes after its shop was left stays away from the next one', async (_, fault) => {
  await app.fail({ path: '/kelpa/v2/product-gateway/converts', times: 1, ...fault })
  const converted = dispatch(getConvertData({ url: 'https://acmeshoes.example/p/runner', moveOn: app.moveOn }))
  dispatch(forgetConversion())
  await converted
  expect(getState().convert).toMatchObject({ convertDataDone: false, fetchingConvert: false })
  expect([app.visited, jest.mocked(showAlert).mock.calls]).toEqual([[], []])
})
