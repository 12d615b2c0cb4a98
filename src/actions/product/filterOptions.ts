import { type LoadedList, loadList } from '@/actions/loadList'
import { _get } from '@/core/client/client'
import { setBrandsList, setBrandsListError, setFetchingBrandsList } from '@/store/brands'
import { setCategoryList, setCategoryListError, setFetchingCategoryList } from '@/store/filterCategory'
import { changeFilters } from '@/store/filterIndex'
import { setMaxMinObj, setWholeRange } from '@/store/filterPrice'
import { setFetchingRetailerList, setRetailerList, setRetailerListError } from '@/store/retailer'
import type { AppDispatch, RootState } from '@/store/rootStore'
import type { Page } from '@/types/common'
import type { FilteredList } from '@/types/filters'
import type { Brand, Category, Retailer } from '@/types/product'
import { pageOf } from '@/utils/answers/page'
import { brand, category } from '@/utils/answers/product'
import { retailer } from '@/utils/answers/retailers'
import { isFiltered } from '@/utils/isFiltered'
import { getAttributeInfo } from './filterCategory'

const categories: LoadedList<Page<Category>> = {
  name: 'filterCategory/categoryList',
  busy: setFetchingCategoryList,
  failed: setCategoryListError,
  store: ({ data }) => [setCategoryList(data)],
}

const brands: LoadedList<Page<Brand>> = {
  name: 'brands/BrandsList',
  busy: setFetchingBrandsList,
  failed: setBrandsListError,
  store: ({ data }) => [setBrandsList(data)],
}

const retailers: LoadedList<Page<Retailer>> = {
  name: 'retailer/RetailerList',
  busy: setFetchingRetailerList,
  failed: setRetailerListError,
  store: ({ data }) => [setRetailerList(data)],
}

export const loadCategories = () => {
  const data = { size: 1000, start: 0, status: 'True', hideEmpty: 1 }
  // The store may still be waiting for its own.
  const request = { apiUrl: '/kelpa/v2/categories', purpose: 'filter', data }
  return loadList(categories, () => _get(request, pageOf(category)))
}
export const loadBrands = () => loadList(brands, () => _get({ apiUrl: '/kelpa/v2/brands' }, pageOf(brand)))
export const loadRetailers = () => loadList(retailers, () => _get({ apiUrl: '/kelpa/v2/retailers' }, pageOf(retailer)))

/** These offer all that the services know; the others what their own result can be narrowed down to. */
const offersAll = (list?: FilteredList) =>
  list === 'ProductList' ||
  list === 'Product' ||
  list === 'KelpaStoreProductList' ||
  list === 'VisualSearchListForKelpaStore'

export const offersBrands = (list?: FilteredList) => list === 'MySaved' || (offersAll(list) && list !== 'ProductList')

/** What a list holds, and whether that is all there is to choose from. */
function resultOf({ kelpaStore, product }: RootState, list?: FilteredList) {
  if (!list) return { result: {}, isWhole: false }
  return list === 'MySaved'
    ? {
        result: kelpaStore.kelpaStoreMySavedList,
        isWhole: !kelpaStore.fetchingKelpaStoreMySavedList && !isFiltered(kelpaStore.kelpaStoreMySavedListSearchParams),
      }
    : { result: product.productList, isWhole: !product.fetchingProductList && !isFiltered(product.searchParams) }
}

/** Puts together what a list can be filtered by. */
export const loadFilterOptions = (list?: FilteredList) => (dispatch: AppDispatch, getState: () => RootState) => {
  // The answer may have been lost when the category was chosen.
  if (!getState().filterAttribute.AttributeList.length) void dispatch(getAttributeInfo())
  if (offersAll(list)) {
    void dispatch(loadCategories())
    if (!offersBrands(list)) return
    void dispatch(loadRetailers())
    void dispatch(loadBrands())
    return
  }

  const { brands, filterCategory, filterPrice, retailer } = getState()
  // A result that is filtered already offers less than there was to choose from.
  const { result, isWhole } = resultOf(getState(), list)
  if (isWhole || !filterCategory.categoryList.length) dispatch(setCategoryList(result.categories ?? []))
  if (isWhole || !brands.BrandsList.length) dispatch(setBrandsList(result.brands ?? []))
  if (isWhole || !retailer.RetailerList.length) dispatch(setRetailerList(result.retailers ?? []))
  if (result.price && (isWhole || !filterPrice.wholeRange.max)) dispatch(setWholeRange(result.price))
}

/** Begins with the whole range of the list's prices, where its result tells them. */
export const openPrices = (list?: FilteredList) => (dispatch: AppDispatch, getState: () => RootState) => {
  const { wholeRange, minsVal, maxsVal } = getState().filterPrice
  const min = offersAll(list) ? 0 : Math.floor(wholeRange.min / 100)
  const max = offersAll(list) ? 0 : Math.ceil(wholeRange.max / 100)
  dispatch(setMaxMinObj({ minsVal: min, maxsVal: max }))

  const { price } = getState().filterIndex.searchIndexParams
  const isUntouched = price.min === minsVal && price.max === maxsVal
  if (isUntouched || (!price.min && !price.max)) dispatch(changeFilters({ price: { min, max } }))
}
