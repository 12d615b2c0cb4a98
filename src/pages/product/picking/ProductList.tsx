import { useRoute } from '@react-navigation/native'
import { useCallback, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { beginProductSearch } from '@/actions/product/beginProductSearch'
import { setChoicesAside } from '@/actions/product/filterIndex'
import { searchAgain, searchProductLoadMore } from '@/actions/product/product'
import { addSearchProductHistory } from '@/actions/product/searchHistory'
import { FilterAndSortByBar } from '@/components/products/FilterAndSortByBar'
import { SearchEmpty } from '@/components/products/SearchEmpty'
import { SearchedPicture } from '@/components/products/SearchedPicture'
import { useOwnRows } from '@/components/products/useOwnRows'
import { useVisit } from '@/components/screens/useVisit'
import { LoadingPage } from '@/components/waiting/LoadingPage'
import { OfflinePage } from '@/components/waiting/OfflinePage'
import { COLORS } from '@/core/look/styles'
import { type RootState, useAppSelector, useAppStore } from '@/store/rootStore'
import { isFiltered } from '@/utils/isFiltered'
import type { PickListName } from '@/utils/pickPops'
import { PickPage } from './PickPage'
import { PickRows } from './PickRows'
import { PICK_LISTS } from './pickLists'

/** What was found by keyword, by picture, among the saved products or for a post, to pick from. */
export function ProductList() {
  const list = useRoute().name as Exclude<PickListName, 'BioConvertProductList'>
  const { dispatch, getState } = useAppStore()
  const shows = useAppSelector(whatShows)
  const hasBar = useAppSelector(hasFilterBar)
  const hasFilter = useAppSelector(state => isFiltered(state.product.searchParams))
  const isRefreshing = useAppSelector(state => state.product.fetchingProductList)
  const hasMore = useAppSelector(state => state.product.productListHasMore)
  const fetchingLoadMore = useAppSelector(state => state.product.fetchingProductListLoadMore)
  const [openTip, setOpenTip] = useState<number>()

  const load = useCallback(() => {
    void dispatch(searchAgain(list))
    if (list === 'ProductList') void dispatch(addSearchProductHistory())
  }, [dispatch, list])

  const begin = useCallback(() => {
    // For the keyword of the search page; a link may have led here past it, from a list with filters of its own.
    dispatch(beginProductSearch(getState().product.searchProductListQuery, list))
    load()
  }, [dispatch, getState, list, load])
  useVisit(
    useCallback(() => {
      const bringChoicesBack = dispatch(setChoicesAside())
      // The picture search opens this screen once it has an answer.
      if (list !== 'VisualSearchListForBio') begin()
      return () => {
        // Unless the list below has taken the rows back: it has begun anew.
        if (getState().product.rowsOf.list === list) bringChoicesBack()
      }
    }, [dispatch, getState, list, begin]),
  )
  useOwnRows(list, begin)

  return (
    <PickPage list={list}>
      {list === 'VisualSearchListForBio' && <SearchedPicture />}
      {hasBar && <FilterAndSortByBar list={list} setShowTip={() => setOpenTip(undefined)} />}
      <View style={styles.result}>
        {shows === 'loading' && <LoadingPage />}
        {shows === 'offline' && <OfflinePage reload={load} />}
        {(shows === 'nothing' || shows === 'allAdded') && (
          <SearchEmpty
            // Behind a filter there may be more than she has added.
            emtyAddredss={shows === 'allAdded' && hasFilter ? 'Search' : PICK_LISTS[list].empty}
            done={shows === 'allAdded'}
          />
        )}
        {shows === 'rows' && (
          <PickRows
            list={list}
            openTip={openTip}
            setOpenTip={setOpenTip}
            refreshing={isRefreshing}
            onRefresh={load}
            hasMore={hasMore}
            fetchingLoadMore={fetchingLoadMore}
            onEndReached={() => void dispatch(searchProductLoadMore())}
          />
        )}
      </View>
    </PickPage>
  )
}

function whatShows({ product }: RootState) {
  const { productList, productListHasMore } = product
  if (product.fetchingForFilterOrSortBy) return 'loading'
  if (product.productListEmptyForAddAll) return 'allAdded'
  if (productList.data?.length) return 'rows'
  if (product.fetchingProductList || product.fetchingProductListLoadMore) return 'loading'
  // Without a row a further page is loaded by itself, unless that has failed.
  return product.productListError || productListHasMore ? 'offline' : 'nothing'
}

/** Also above an empty list, when other filters could fill it. */
const hasFilterBar = (state: RootState) =>
  isFiltered(state.product.searchParams) || state.product.fetchingForFilterOrSortBy || whatShows(state) === 'rows'

const styles = StyleSheet.create({
  result: { flex: 1, backgroundColor: COLORS.white },
})
