import { useCallback } from 'react'
import { StyleSheet, View } from 'react-native'
import { beginProductSearch } from '@/actions/product/beginProductSearch'
import { searchProductByPicture } from '@/actions/product/product'
import { favoritesForSearchList } from '@/actions/store/favorites'
import { FoundProducts } from '@/components/products/FoundProducts'
import { SearchedPicture } from '@/components/products/SearchedPicture'
import { useCardTaps } from '@/components/products/useCardTaps'
import { useOwnRows } from '@/components/products/useOwnRows'
import { LoadingPage } from '@/components/waiting/LoadingPage'
import { OfflinePage } from '@/components/waiting/OfflinePage'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'
import { trackClick } from '@/core/tracking/track'
import { getBioListData } from '@/core/tracking/trackEventData'
import { type AppDispatch, type RootState, useAppDispatch, useAppSelector } from '@/store/rootStore'
import type { Product } from '@/types/product'

/** Products of the store that look like a photo. */
export function VisualSearchList() {
  return (
    <View style={styles.page}>
      <SearchedPicture />
      <View style={styles.result}>
        <Results />
      </View>
    </View>
  )
}

function Results() {
  const dispatch = useAppDispatch()
  const {
    productList: { data = [] },
    productListDone: isDone,
    productListError: hasFailed,
    fetchingProductList: isLoading,
    fetchingForFilterOrSortBy: isChanging,
  } = useAppSelector(state => state.product)
  const report = useCallback(
    (tap: string, product: Product, index: number) => {
      if (tap === 'heart') dispatch(trackSave(product, index))
    },
    [dispatch],
  )
  const taps = useCardTaps({ from: 'KLEPA_STORE_SEARCH', heart: favoritesForSearchList, report })
  const reload = useCallback(() => void dispatch(searchProductByPicture()), [dispatch])
  useOwnRows(
    'VisualSearchListForKelpaStore',
    useCallback(() => {
      dispatch(beginProductSearch('', 'VisualSearchListForKelpaStore'))
      reload()
    }, [dispatch, reload]),
  )

  if (isLoading && (hasFailed || !isDone)) return <LoadingPage />
  if (hasFailed) return <OfflinePage descStyle={styles.offline} reload={reload} />
  return (
    <FoundProducts
      list="VisualSearchListForKelpaStore"
      isChanging={isChanging}
      emtyAddredss="VisualSearch"
      data={data}
      taps={taps}
      refreshing={isLoading}
      onRefresh={reload}
      onEndReached={() => {}}
      hasMore={false}
      fetchingLoadMore={false}
    />
  )
}

const SAVE_CLICKS = {
  HOME: {
    eventName: 'homepage_visualsearch_list_add_saved_click',
    spmCurr: 'vavorudi.homepage_visualsearch_list.add_saved',
  },
  PRODUCT: {
    eventName: 'homepage_search_visualsearch_list_add_saved_click',
    spmCurr: 'vavorudi.addproductvisualsearch_list.add_saved',
  },
  POST: { eventName: '', spmCurr: '' },
  '': { eventName: '', spmCurr: '' },
}

const trackSave = (product: Product, index: number) => (dispatch: AppDispatch, getState: () => RootState) => {
  const { camera, product: found } = getState()
  const { keyword, ...data } = getBioListData(product, { ...found.searchPageParams, ...found.searchParams })
  trackClick(dispatch, {
    ...SAVE_CLICKS[camera.visualSearchFrom],
    eventData: { ...data, pos: index + 1, res_num: found.productList.data?.length ?? 0, page_num: 1 },
  })
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  result: { flex: 1, marginTop: pt(16) },
  offline: { width: pt(472), letterSpacing: pt(-1) },
})
