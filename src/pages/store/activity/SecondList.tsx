import { useCallback, useMemo } from 'react'
import { getMoreTabProducts, getTabProducts } from '@/actions/store/activity'
import { favoritesForProductSecondList } from '@/actions/store/favorites'
import { ProductGrid } from '@/components/products/ProductGrid'
import { SearchEmpty } from '@/components/products/SearchEmpty'
import { useCardTaps } from '@/components/products/useCardTaps'
import { LoadingPage } from '@/components/waiting/LoadingPage'
import { OfflinePage } from '@/components/waiting/OfflinePage'
import { trackClick } from '@/core/tracking/track'
import { setTabId, tabKey } from '@/store/kelpaStore'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import type { ActivityTab } from '@/types/floors'
import type { Product } from '@/types/product'
import { type CampaignTab, cardEvent, cardKey } from './cardEvents'
import { useSeenCards } from './useSeenCards'

interface SecondListProps {
  campaign: { id: string; title: string }
  tab: ActivityTab
}

/** The products of one tab. */
export function SecondList({ campaign, tab }: SecondListProps) {
  const dispatch = useAppDispatch()
  const key = tabKey({ activityId: campaign.id, tabId: tab.id })
  const page = useAppSelector(state => state.kelpaStore.productTabList[key])
  const hasFailed = useAppSelector(state => state.kelpaStore.productTabListError[key])
  const isLoading = useAppSelector(state => state.kelpaStore.fetchingTabProductList[key]) ?? false
  const isLoadingMore = useAppSelector(state => state.kelpaStore.fetchingProductTabListLoadMore)
  const hasMore = useAppSelector(state => state.kelpaStore.productTabListHasMore[key]) ?? false

  const products = useMemo(() => page?.data.map(({ product }) => product) ?? [], [page?.data])
  const place = useMemo<CampaignTab>(
    () => ({ tab_name: tab.title, floor_title: campaign.title, floor_id: campaign.id }),
    [tab.title, campaign.title, campaign.id],
  )
  const report = useCallback(
    (tap: 'open' | 'heart' | 'add', product: Product, index: number) =>
      trackClick(dispatch, cardEvent(tap, product, index, place)),
    [dispatch, place],
  )
  const taps = useCardTaps({ from: 'KELPA_STORE_FLOOR_SECOND', heart: favoritesForProductSecondList, report })
  const onSeen = useSeenCards(products, place)

  const refresh = () => {
    dispatch(setTabId(tab.id))
    void dispatch(getTabProducts({ refresh: true }))
  }

  if (hasFailed && !isLoading) return <OfflinePage reload={refresh} />
  if (hasFailed || !page) return <LoadingPage />
  if (!products.length) return <SearchEmpty emtyAddredss="Products" />
  return (
    <ProductGrid
      data={products}
      taps={taps}
      keyExtractor={cardKey}
      refreshing={isLoading}
      onRefresh={refresh}
      onEndReached={() => void dispatch(getMoreTabProducts(tab.id))}
      hasMore={hasMore}
      fetchingLoadMore={isLoadingMore}
      onSeen={onSeen}
    />
  )
}
