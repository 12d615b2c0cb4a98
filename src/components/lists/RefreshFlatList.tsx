import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list'
import { type RefObject, useRef } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent, StyleProp, ViewStyle } from 'react-native'
import { ScrollView } from 'react-native-gesture-handler'
import { orderRows } from '@/platform/input/orderRows'
import { KelpaRefreshControl } from './KelpaRefreshControl'
import { ListFooter } from './ListFooter'
import { PATIENCE } from './useNextPage'

export const RefreshFlatListType = { GESTUREFLATLIST: 1 } as const

interface RefreshFlatListProps<Item> extends Omit<FlashListProps<Item>, 'onScroll'> {
  /** Scrolling takes part in the app's gestures, for a list inside pages that are swiped. */
  listType?: (typeof RefreshFlatListType)[keyof typeof RefreshFlatListType]
  /** With it the list can be pulled down to refresh; `refreshing` tells that the screen reloads. */
  onRefresh?: () => void
  /** Gets the list's handle too. */
  onScroll?: (event: NativeSyntheticEvent<NativeScrollEvent>, list: RefObject<FlashListRef<Item> | null>) => void
  fetchingLoadMore?: boolean
  hasMore?: boolean
  noFooter?: boolean
  hideNoMoreTitle?: boolean
  noMoreStyle?: StyleProp<ViewStyle>
}

/**
 * A paged list of recycled rows. Rows must not keep state of their own for an item: the next item gets it.
 * `data` must stay the same array until it changes.
 */
export function RefreshFlatList<Item>({
  listType,
  refreshing,
  onRefresh,
  onScroll,
  fetchingLoadMore,
  hasMore,
  noFooter,
  hideNoMoreTitle,
  noMoreStyle,
  ...list
}: RefreshFlatListProps<Item>) {
  const handle = useRef<FlashListRef<Item>>(null)
  const asked = useRef({ length: -1, time: 0 })
  const { data, onEndReached } = list

  function askForMore() {
    asked.current = { length: data?.length ?? 0, time: Date.now() }
    onEndReached?.()
  }
  /** The list itself asks once for each arrival at its end, and not again for a page that failed. */
  function askAgain({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) {
    const { length, time } = asked.current
    const isAtEnd = contentSize.height - contentOffset.y < layoutMeasurement.height * 1.2
    const hasFailed = length === data?.length && !fetchingLoadMore && Date.now() - time > PATIENCE
    if (hasMore && isAtEnd && hasFailed) askForMore()
  }

  return (
    <FlashList
      ref={handle}
      renderScrollComponent={listType === RefreshFlatListType.GESTUREFLATLIST ? ScrollView : undefined}
      refreshControl={onRefresh && <KelpaRefreshControl isRefreshing={!!refreshing} onRefresh={onRefresh} />}
      onScroll={event => {
        onScroll?.(event, handle)
        askAgain(event.nativeEvent)
      }}
      scrollEventThrottle={16}
      // Rows in another order, or new ones at the top, would scroll out of sight.
      maintainVisibleContentPosition={{ disabled: true }}
      onCommitLayoutEffect={() => orderRows(handle.current)}
      ListFooterComponent={
        hideNoMoreTitle ? null : <ListFooter {...{ fetchingLoadMore, hasMore, noFooter }} style={noMoreStyle} />
      }
      {...list}
      onEndReached={onEndReached && askForMore}
    />
  )
}
