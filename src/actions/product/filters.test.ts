import { waitFor } from '@testing-library/react-native'
import { appForEachTest } from '@/actions/appOnServices.fake'
import { getKelpaStoreCategory } from '@/actions/store/arrangement'
import { changeFilters, toggleAttribute, toggleBrand, toggleDiscount } from '@/store/filterIndex'
import { setMaxMinObj } from '@/store/filterPrice'
import { rootStore } from '@/store/rootStore'
import { feedCategory } from '@/store/storeCategory'
import type { FilteredList } from '@/types/filters'
import { sleep } from '@/utils/sleep'
import { addCategoryCheckTree } from './filterCategory'
import { filterList, sortList, sortOf } from './filteredLists'
import { reactAllData, reactAllDataNotCategory, reactComponentsAllData } from './filterIndex'
import { loadFilterOptions, openPrices } from './filterOptions'
import { searchMySaved, searchProduct } from './product'
import { chooseStoreCategory } from './storeCategory'

const { dispatch, getState } = rootStore

const app = appForEachTest('u-ana')

const SEARCH = '/kelpa/v2/product-gateway/search'
const AMONG_SAVED = '/kelpa/v2/product-gateway/collection/search'
const BY_PICTURE = '/kelpa/v2/product-gateway/recommend-by-post'

/** A busy machine may take longer than the usual second. */
const PATIENCE = { timeout: 20_000 }

const lastSearch = async (path: string) => {
  await waitFor(async () => expect(await app.requests(path)).not.toHaveLength(0), PATIENCE)
  return (await app.requests(path)).at(-1)?.body
}

test.each<[FilteredList, string]>([
  ['ProductList', SEARCH],
  ['Product', SEARCH],
  ['KelpaStoreProductList', SEARCH],
  ['BioSearchMySaved', AMONG_SAVED],
  ['MySaved', AMONG_SAVED],
  ['BioSearchRecs', BY_PICTURE],
  ['VisualSearchListForBio', BY_PICTURE],
  ['VisualSearchListForKelpaStore', BY_PICTURE],
])('%s is searched for what is chosen, in its own order', async (list, path) => {
  dispatch(sortList(list, 'SortTypePriceLowToHigh'))
  dispatch(toggleBrand('Acme'))
  dispatch(toggleDiscount({ min: 20, max: 30 }))
  dispatch(toggleDiscount({ min: 70, max: 0 }))
  dispatch(changeFilters({ price: { min: 2, max: 9 } }))
  void dispatch(filterList(list))

  await waitFor(
    async () =>
      expect(await lastSearch(path)).toMatchObject({
        sort: 'SortTypePriceLowToHigh',
        brands: ['Acme'],
        discount: [
          { min: 20, max: 30 },
          { min: 70, max: 0 },
        ],
        price: { min: 200, max: 900 },
      }),
    PATIENCE,
  )
  const isMySaved = list === 'MySaved'
  expect(getState().kelpaStore.kelpaStoreMySavedListSearchParams.brands).toEqual(isMySaved ? ['Acme'] : [])
  expect(getState().product.searchParams.brands).toEqual(isMySaved ? [] : ['Acme'])
})

test('a list keeps its rows when the same search gets no answer, but none that another one has found', async () => {
  const shown = () => getState().product.productList.data?.length ?? 0
  dispatch(toggleBrand('Acme'))
  await dispatch(filterList('Product'))
  const found = shown()
  expect(found).toBeGreaterThan(0)

  await app.fail({ path: SEARCH, status: 500, times: 2 })
  await dispatch(searchProduct())
  expect([getState().product.productListError, shown()]).toEqual([true, found])
  dispatch(reactAllData('Product'))
  await dispatch(searchProduct())
  expect([getState().product.productListError, shown()]).toEqual([true, 0])
})

test('a list can be filtered while it is being sorted', async () => {
  await dispatch(searchMySaved())
  dispatch(sortList('BioSearchMySaved', 'SortTypePriceLowToHigh'))
  dispatch(loadFilterOptions('BioSearchMySaved'))
  expect(getState().filterCategory.categoryList).not.toHaveLength(0)
})

test('a look at the prices of a list limits nothing, and follows what comes dearer', async () => {
  const { 'u-ana': ana } = app.world.accounts
  const look = () => {
    dispatch(loadFilterOptions('BioSearchMySaved'))
    dispatch(openPrices('BioSearchMySaved'))
    return getState().filterIndex.searchIndexParams.price.max
  }
  await dispatch(searchMySaved())
  expect(look()).toBe(230)
  const dear = Object.values(app.world.products).find(
    ({ product }) => !ana?.savedProducts.includes(product.sku.skuProductId),
  )
  if (!ana || !dear) throw new Error('They are missing')
  dear.product.sku.price.price = 90_000
  ana.savedProducts.push(dear.product.sku.skuProductId)
  await dispatch(filterList('BioSearchMySaved'))
  expect(look()).toBe(900)
})

test('brands that come after the store was left are not offered for the next list', async () => {
  await app.fail({ path: '/kelpa/v2/brands', delayMs: 100 })
  dispatch(loadFilterOptions('Product'))
  await waitFor(async () => expect(await app.requests('/kelpa/v2/brands')).toHaveLength(1), PATIENCE)
  dispatch(reactComponentsAllData())
  await sleep(300)
  expect(getState().brands).toMatchObject({ BrandsList: [], fetchingBrandsList: false, BrandsListError: false })
})

test('attributes go with the category: an answer for an earlier one is left aside', async () => {
  const keys = () => getState().filterAttribute.AttributeList.map(({ key }) => key)
  await app.fail({ path: '/kelpa/v2/categories/attributes', delayMs: 300 })
  dispatch(addCategoryCheckTree({ id: '1', levelNum: 0 }))
  dispatch(addCategoryCheckTree({ id: '2', levelNum: 0 }))
  await waitFor(() => expect(keys()).not.toEqual([]))
  const ofShoes = keys()
  await sleep(400)
  expect(keys()).toEqual(ofShoes)

  for (const [key, value] of [
    ['Color', 'Black'],
    ['Size', 'M'],
    ['Color', 'White'],
    ['Size', 'M'],
  ] as const)
    dispatch(toggleAttribute({ key, value }))
  expect(getState().filterIndex.searchIndexParams.attributes).toEqual([{ key: 'Color', values: ['Black', 'White'] }])
  dispatch(addCategoryCheckTree({ id: '1', levelNum: 0 }))
  expect(getState().filterIndex.searchIndexParams).toMatchObject({ attributes: [], categoryIds: ['1'] })
})

test('clearing goes as far as it is asked to', () => {
  const chosen = () => {
    const { searchParams } = getState().product
    return { ...searchParams, sort: sortOf(getState(), 'Product') }
  }
  const choose = () => {
    dispatch(setMaxMinObj({ minsVal: 3, maxsVal: 9 }))
    dispatch(addCategoryCheckTree({ id: '1', levelNum: 0 }))
    dispatch(addCategoryCheckTree({ id: '11', levelNum: 1 }))
    dispatch(toggleBrand('Acme'))
  }
  dispatch(sortList('Product', 'SortTypePriceHighToLow'))

  choose()
  dispatch(reactAllDataNotCategory())
  const cleared = { brands: [], price: { min: 0, max: 0 }, sort: 'SortTypePriceHighToLow' }
  expect(chosen()).toMatchObject({ ...cleared, categoryIds: ['1'] })

  choose()
  dispatch(reactAllData())
  expect(chosen()).toMatchObject({ ...cleared, categoryIds: [] })
  expect(getState().filterIndex.searchIndexParams.price).toEqual({ min: 3, max: 9 }) // all that there is

  choose()
  void dispatch(filterList('Product'))
  dispatch(reactComponentsAllData())
  expect(chosen()).toMatchObject({ ...cleared, categoryIds: [] })
  expect(getState().filterIndex.searchIndexParams).toMatchObject({ brands: [], price: { min: 0, max: 0 } })
  expect(getState().filterCategory.categorySelectTree).toEqual([])
})

test('a category of the store is marked, and searched in by its feed and its search', async () => {
  await dispatch(getKelpaStoreCategory())
  const state = () => {
    const { kelpaStore, product } = getState()
    const marked = feedCategory(getState())?.name
    return [marked, kelpaStore.kelpaStoreSearchParams.categoryIds, product.searchParams.categoryIds]
  }
  dispatch(chooseStoreCategory('2'))
  dispatch(addCategoryCheckTree({ id: '1', levelNum: 0 })) // not applied
  expect(state()).toEqual(['Shoes', ['2'], ['2']])
  dispatch(chooseStoreCategory())
  expect(state()).toEqual([undefined, [], []])
})

test('what a category can be filtered by is asked for again, when the answer was lost', async () => {
  const path = '/kelpa/v2/categories/attributes'
  await app.fail({ path, drop: true })
  dispatch(chooseStoreCategory('1'))
  await waitFor(async () => expect(await app.requests(path)).toHaveLength(1), PATIENCE)
  dispatch(loadFilterOptions('Product'))
  await waitFor(() => expect(getState().filterAttribute.AttributeList).not.toHaveLength(0), PATIENCE)
})
