import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list'
import { type RefObject, useRef } from 'react'
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native'
import { ScrollView } from 'react-native-gesture-handler'
import { orderRows } from '@/platform/input/orderRows'
import { KelpaRefreshControl } from './KelpaRefreshControl'
import { ListFooter } from './ListFooter'
import { useNextPage } from './useNextPage'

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
 * `data` must stay the same array until it changes. Where no row takes the focus, a keyboard needs `tabIndex={0}` to
 * scroll.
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

  function atEnd() {
    const rows = handle.current
    if (!rows) return false
    const { height } = rows.getWindowSize()
    const below = rows.getFirstItemOffset() + rows.getChildContainerDimensions().height
    return below - rows.getAbsoluteLastScrollOffset() - height <= height * (list.onEndReachedThreshold ?? 0.5)
  }
  const askAtEnd = useNextPage(atEnd, { ...list, loading: refreshing, hasMore, fetchingLoadMore })

  return (
    // The list counts what lies above it in its parent as scrolled, and would take its first rows away too soon.
    <View style={styles.place}>
      <FlashList
        ref={handle}
        renderScrollComponent={listType === RefreshFlatListType.GESTUREFLATLIST ? ScrollView : undefined}
        refreshControl={onRefresh && <KelpaRefreshControl isRefreshing={!!refreshing} onRefresh={onRefresh} />}
        onScroll={event => {
          onScroll?.(event, handle)
          askAtEnd()
        }}
        scrollEventThrottle={16}
        // Rows in another order, or new ones at the top, would scroll out of sight.
        maintainVisibleContentPosition={{ disabled: true }}
        onCommitLayoutEffect={() => orderRows(handle.current)}
        ListFooterComponent={
          hideNoMoreTitle ? null : <ListFooter {...{ fetchingLoadMore, hasMore, noFooter }} style={noMoreStyle} />
        }
        {...list}
        onEndReached={askAtEnd}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  place: { flex: 1 },
})
