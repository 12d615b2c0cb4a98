/*
 * Puts ALL before the store's categories and marks the one that the feed shows. A tap changes the
 * category in the store, starts a new search and reports the tab's name; the selection then comes
 * back through feedCategory, as the bar keeps no state of its own.
 */
import { useMemo } from 'react'
import { searchAnew } from '@/actions/product/filteredLists'
import { chooseStoreCategory } from '@/actions/product/storeCategory'
import { getFloorDataList, getWaterfullTitleRule } from '@/actions/store/arrangement'
import { ActionBarPlus } from '@/components/tabs/ActionBarPlus'
import { trackClick } from '@/core/tracking/track'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { feedCategory } from '@/store/storeCategory'

/** The category that the feed shows, among all others. */
export function CategoryBar() {
  const dispatch = useAppDispatch()
  const categories = useAppSelector(state => state.kelpaStore.kelpaStoreCategoryList.data)
  const shown = useAppSelector(feedCategory)?.id ?? ''
  const isLoading = useAppSelector(state => state.product.fetchingProductList)
  const isLoadingMore = useAppSelector(state => state.product.fetchingProductListLoadMore)
  const tabs = useMemo(
    () =>
      [{ id: '', name: 'ALL' }, ...(categories ?? [])].map(({ id, name }) => ({ id, name, selected: id === shown })),
    [categories, shown],
  )

  const choose = ({ id, name }: { id: string; name: string }) => {
    // Only a choice without an id asks for the floors and the feed's title again.
    if (!id) {
      void dispatch(getFloorDataList())
      void dispatch(getWaterfullTitleRule())
    }
    // searchAnew is given no category, so the choice has to be in the store before it runs.
    dispatch(chooseStoreCategory(id))
    dispatch(searchAnew('Product'))
    trackClick(dispatch, { eventName: 'store_tab_click', spmCurr: 'vavorudi.store.tab', eventData: { tab_name: name } })
  }

  return (
    <ActionBarPlus data={tabs} onSelected={choose} disable={isLoading} fetchingProductListLoadMore={isLoadingMore} />
  )
}
