import { createSelector } from '@reduxjs/toolkit'
import { historySortByItemChecked } from '@/actions/earnings/paymentHistory'
import { searchAnew, sortList, sortOf } from '@/actions/product/filteredLists'
import { chooseStoreCategory } from '@/actions/product/storeCategory'
import { retailersSortByItemChecked } from '@/actions/retailers/retailers'
import { type WithdrawalState, withdrawalStates } from '@/store/earnings'
import { sortArr } from '@/store/product'
import type { AppDispatch, RootState, Step } from '@/store/rootStore'
import { searchedCategory } from '@/store/storeCategory'
import type { FilteredList } from '@/types/filters'
import type { ProductSort } from '@/types/product'

/** What the sheet offers. */
interface SortOrders {
  choices: (state: RootState) => readonly { value: string; label: string }[]
  /** The value in force. */
  chosen: (state: RootState) => string
  choose: (value: string) => Step
}

const productOrders = (list: FilteredList): SortOrders => ({
  choices: () => sortArr,
  chosen: state => sortOf(state, list),
  choose: value => sortList(list, value as ProductSort),
})

const categories = createSelector([(state: RootState) => state.kelpaStore.kelpaStoreCategoryList.data], (data = []) => [
  { value: '', label: 'ALL' },
  ...data.map(({ id, name }) => ({ value: id, label: name })),
])

/** Its choice shows at once in this list, unless other products stand in the place of the store's feed. */
const storeCategories = (list: FilteredList): SortOrders => ({
  choices: categories,
  chosen: state => searchedCategory(state)?.id ?? '',
  choose: id => (dispatch: AppDispatch, getState: () => RootState) => {
    dispatch(chooseStoreCategory(id))
    if (list !== 'Product' || getState().product.rowsOf.list === list) dispatch(searchAnew(list))
  },
})

const retailerOrders = (label: string) => [
  { value: 'DEFAULT', label: 'Default' },
  { value: 'DESC', label },
]
const byRate = retailerOrders('Commission Rate: high to low')
const byAmount = retailerOrders('Earnings amount: high to low')

const retailers: SortOrders = {
  choices: state => (state.retailers.searchParams.method === 'Amount' ? byAmount : byRate),
  chosen: state => state.retailers.searchParams.sort,
  choose: sort => retailersSortByItemChecked({ sort }),
}

const payouts: SortOrders = {
  choices: () => withdrawalStates,
  chosen: state => state.earnings.filterStatus,
  choose: state => historySortByItemChecked(state as WithdrawalState),
}

/** What the sheet can sort besides the product lists. The store's categories are chosen in it as well. */
const OTHER_ORDERS = {
  RETAILERS_SORTBY: retailers,
  PAYMENT_HISTORY_STATUS_SORTBY: payouts,
  KELPA_STORE_SEARCH_HISTORY_CATEGORY: storeCategories('Product'),
  KELPA_STORE_SEARCH_RESULT_CATEGORY: storeCategories('KelpaStoreProductList'),
}

export type SortByKey = FilteredList | keyof typeof OTHER_ORDERS

export const isProductList = (key: SortByKey): key is FilteredList => !(key in OTHER_ORDERS)

export const sortOrders = (key: SortByKey) => (isProductList(key) ? productOrders(key) : OTHER_ORDERS[key])
