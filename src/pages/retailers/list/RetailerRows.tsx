import { useNavigation } from '@react-navigation/native'
import type { ViewToken } from '@shopify/flash-list'
import { useCallback, useState } from 'react'
import { Keyboard, StyleSheet, View } from 'react-native'
import { setNewGuidData } from '@/actions/app/guide'
import { refreshRetailers } from '@/actions/retailers/openRetailers'
import { getRetailersListLoadMore } from '@/actions/retailers/retailers'
import { setListTrackMap } from '@/actions/tracking/trackList'
import { NoviceGuidance } from '@/components/guidance/NoviceGuidance'
import { RefreshFlatList } from '@/components/lists/RefreshFlatList'
import { SEEN } from '@/components/lists/seen'
import { pt } from '@/core/look/pt'
import { trackClick } from '@/core/tracking/track'
import { getRetailerListData } from '@/core/tracking/trackEventData'
import { setCurrentSelectRetailer } from '@/store/retailers'
import { type AppDispatch, type RootState, useAppDispatch, useAppSelector } from '@/store/rootStore'
import type { Retailer } from '@/types/product'
import type { BubbleKey } from '@/utils/guideBubbles'
import { RetailerRow } from './RetailerRow'

const BUBBLES = { post: 'ADDPOST_RETAILERS', product: 'ADDPRODUCT_RETAILERS' } satisfies Record<string, BubbleKey>

const NONE: Retailer[] = []

export function RetailerRows({ from }: { from?: 'post' | 'product' }) {
  const navigation = useNavigation()
  const dispatch = useAppDispatch()
  const rows = useAppSelector(state => state.retailers.retailersList.data) ?? NONE
  const hasMore = useAppSelector(state => state.retailers.retailersListHasMore)
  const fetchingLoadMore = useAppSelector(state => state.retailers.fetchingRetailersListLoadMore)
  const bubble = from ? BUBBLES[from] : 'RETAILERS'

  const openShop = useCallback(
    (item: Retailer, index: number) => {
      setNewGuidData(bubble)
      const { domain, link } = item
      trackClick(dispatch, {
        eventName: 'anyoneretailer_click',
        spmCurr: 'vavorudi.retailers',
        eventData: { domain, link },
      })
      dispatch(setCurrentSelectRetailer({ item, index }))
      navigation.navigate('RetailersDetail', { from })
    },
    [bubble, dispatch, from, navigation],
  )

  const openTerms = useCallback(
    (item: Retailer, index: number) => {
      const eventData = { domain: item.domain }
      trackClick(dispatch, { eventName: 'retailer_details_click', spmCurr: 'vavorudi.retailers.details', eventData })
      dispatch(setCurrentSelectRetailer({ item, index }))
      navigation.navigate('PaymentDetail', { from })
    },
    [dispatch, from, navigation],
  )

  // The list keeps the first handler that it gets.
  const [reportSeen] = useState(() => ({ viewableItems }: { viewableItems: ViewToken<Retailer>[] }) => {
    dispatch(trackSeen(viewableItems))
  })

  return (
    <View style={styles.list}>
      <RefreshFlatList
        data={rows}
        keyExtractor={({ id }, index) => `${index} ${id}`}
        renderItem={({ item, index }) => (
          <RetailerRow item={item} index={index} onPress={openShop} onTerms={openTerms} />
        )}
        showsVerticalScrollIndicator={false}
        refreshing={false}
        onRefresh={() => dispatch(refreshRetailers())}
        onEndReached={() => void dispatch(getRetailersListLoadMore())}
        onEndReachedThreshold={0.2}
        onScrollBeginDrag={Keyboard.dismiss}
        viewabilityConfig={SEEN}
        onViewableItemsChanged={reportSeen}
        {...{ hasMore, fetchingLoadMore }}
      />
      <NoviceGuidance guidKey={bubble} style={styles.bubble} imgstyle={styles.bubbleArrow} />
    </View>
  )
}

const trackSeen = (seen: ViewToken<Retailer>[]) => (dispatch: AppDispatch, getState: () => RootState) => {
  const { searchParams } = getState().retailers
  const data = seen.map(({ item, index, key }) => {
    const pos = (index ?? 0) + 1
    return {
      viewableItemKey: key,
      eventName: 'retailer_list_expo',
      spmCurr: `vavorudi.retailer.lists.${pos}`,
      eventData: { ...getRetailerListData(item, searchParams), pos },
    }
  })
  dispatch(setListTrackMap({ path: 'retailers', data }))
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  bubble: { top: pt(130), left: pt(32), width: pt(601) },
  bubbleArrow: { marginLeft: pt(47) },
})
