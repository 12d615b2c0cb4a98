import { beginProductSearch } from '@/actions/product/beginProductSearch'
import { searchProduct } from '@/actions/product/product'
import { addSearchProductHistory } from '@/actions/product/searchHistory'
import { getRetailersList } from '@/actions/retailers/retailers'
import { searchProduct as searchStore } from '@/actions/store/search'
import { trackClick } from '@/core/tracking/track'
import { resetSearchResultWithSearchParams, setSearchProductListQuery as setStoreQuery } from '@/store/kelpaStore'
import { setSearchProductListQuery } from '@/store/product'
import { resetRetailersList, setSearchRetailersFloorQuery, setSearchRetailersListQuery } from '@/store/retailers'
import type { AppDispatch, RootState } from '@/store/rootStore'
import { isSignedIn } from '@/store/userInfo'
import type { Navigation } from '@/types/routes'
import type { TrackEvent } from '@/types/tracking'

interface Search {
  query: string
  dispatch: AppDispatch
  navigation: Navigation
}

/** What the search field does on a screen. */
interface SearchPlace {
  query: (state: RootState) => string
  write: (query: string) => Parameters<AppDispatch>[0]
  submit: (search: Search) => void
  /** After the text has become empty, by the keys or the clear button. */
  emptied?: (search: Omit<Search, 'query'>) => void
  clearEvent?: TrackEvent
  maxLength?: number
}

const remember = ({ query, dispatch }: Search) =>
  dispatch((_: unknown, getState: () => RootState) => {
    if (isSignedIn(getState().userInfo.loginStatus)) void dispatch(addSearchProductHistory({ query }))
  })

const trackRetailerSearch = ({ query, dispatch }: Search) =>
  trackClick(dispatch, {
    eventName: 'retailer_search_click',
    spmCurr: 'vavorudi.retailers.search',
    eventData: { search_query: query },
  })

function loadRetailers({ query, dispatch }: Pick<Search, 'query' | 'dispatch'>) {
  dispatch(resetRetailersList())
  dispatch(setSearchRetailersListQuery(query))
  void dispatch(getRetailersList())
}

function beginStoreSearch({ query, dispatch }: Search) {
  dispatch(resetSearchResultWithSearchParams())
  dispatch(setStoreQuery(query))
}

const product = {
  query: (state: RootState) => state.product.searchProductListQuery,
  write: setSearchProductListQuery,
}
const store = {
  query: (state: RootState) => state.kelpaStore.kelpaStoreSearchProductListQuery,
  write: setStoreQuery,
  maxLength: 200,
}

export const SEARCH_PLACES: Record<string, SearchPlace | undefined> = {
  BioSearch: {
    ...product,
    clearEvent: { eventName: 'search_del_click', spmCurr: 'vavorudi.search.del_btn' },
    submit(search) {
      search.dispatch(beginProductSearch(search.query))
      search.navigation.navigate('ProductList')
    },
  },
  ProductList: {
    ...product,
    clearEvent: { eventName: 'search_list_del_click', spmCurr: 'vavorudi.search_list.del_btn' },
    emptied: ({ navigation }) => navigation.goBack(),
    submit(search) {
      search.dispatch(beginProductSearch(search.query, 'ProductList'))
      void search.dispatch(searchProduct())
      remember(search)
    },
  },
  Retailers: {
    query: state => state.retailers.searchRetailersListQuery,
    write: setSearchRetailersListQuery,
    emptied: ({ dispatch }) => loadRetailers({ query: '', dispatch }),
    submit(search) {
      trackRetailerSearch(search)
      loadRetailers(search)
    },
  },
  RetailersSearch: {
    query: state => state.retailers.searchRetailersFloorQuery,
    write: setSearchRetailersFloorQuery,
    submit(search) {
      trackRetailerSearch(search)
      search.dispatch(setSearchRetailersFloorQuery(search.query))
      search.navigation.navigate('Retailers')
    },
  },
  KelpaStoreSearchHistory: {
    ...store,
    submit(search) {
      beginStoreSearch(search)
      remember(search)
      search.navigation.navigate('KelpaStoreProductList')
    },
  },
  KelpaStoreProductList: {
    ...store,
    submit(search) {
      beginStoreSearch(search)
      void search.dispatch(searchStore())
      remember(search)
    },
  },
}
