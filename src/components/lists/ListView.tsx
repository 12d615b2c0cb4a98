import { FlashList, type FlashListRef } from '@shopify/flash-list'
import { type ReactElement, type ReactNode, type Ref, useImperativeHandle, useMemo, useRef, useState } from 'react'
import { View, type ViewStyle } from 'react-native'
import { LoadingDots } from '@/components/waiting/LoadingDots'
import { orderRows } from '@/platform/input/orderRows'
import { KelpaRefreshControl } from './KelpaRefreshControl'

interface IndexPath {
  section: number
  row: number
}

export interface ListViewHandle {
  scrollTo: (offset: { x?: number; y: number }, animated?: boolean) => void
  scrollToIndexPath: (path: IndexPath, animated?: boolean) => void
  /** Tells that what `onRefresh` or `onLoading` began is over. */
  endRefresh: () => void
  endLoading: () => void
}

interface ListViewProps<Item> {
  ref?: Ref<ListViewHandle>
  /** Sections, or plain rows with `withoutSection`. */
  data: readonly Item[] | readonly { items: readonly Item[] }[]
  withoutSection?: boolean
  heightForSection?: (section: number) => number
  renderSection?: (section: number) => ReactNode
  heightForIndexPath: (path: IndexPath) => number
  renderIndexPath: (row: IndexPath & { item: Item }) => ReactNode
  renderHeader?: () => ReactElement
  renderFooter?: () => ReactElement
  renderEmpty?: () => ReactElement
  headerStickyEnabled?: boolean
  onRefresh?: () => void
  onLoading?: () => void
  allLoaded?: boolean
  loadingFooter?: ReactElement
  style?: ViewStyle
}

interface Line<Item> extends IndexPath {
  /** Missing in the line of a section's header, whose `row` is -1. */
  item?: Item
}

/** Rows in sections, or one run of plain rows, all of known heights. */
export function ListView<Item>({
  ref,
  data,
  withoutSection,
  heightForSection = () => 0,
  renderSection,
  heightForIndexPath,
  renderIndexPath,
  renderHeader,
  renderFooter,
  renderEmpty,
  headerStickyEnabled,
  onRefresh,
  onLoading,
  allLoaded,
  loadingFooter = <LoadingDots />,
  style,
}: ListViewProps<Item>) {
  const list = useRef<FlashListRef<Line<Item>>>(null)
  const [busy, setBusy] = useState<'refreshing' | 'loading'>()

  const lines = useMemo(() => {
    const sections = (withoutSection ? [{ items: data }] : data) as { items: readonly Item[] }[]
    return sections.flatMap(({ items }, section): Line<Item>[] => [
      ...(withoutSection ? [] : [{ section, row: -1 }]),
      ...items.map((item, row) => ({ section, row, item })),
    ])
  }, [data, withoutSection])

  useImperativeHandle(ref, () => ({
    scrollTo: ({ y }, animated = true) => list.current?.scrollToOffset({ offset: y, animated }),
    scrollToIndexPath(path, animated = true) {
      const index = lines.findIndex(({ section, row }) => section === path.section && row === path.row)
      if (index >= 0) void list.current?.scrollToIndex({ index, animated })
    },
    endRefresh: () => setBusy(undefined),
    endLoading: () => setBusy(undefined),
  }))

  const begin = (work: 'refreshing' | 'loading', action?: () => void) => () => {
    if (busy || !action) return
    setBusy(work)
    action()
  }

  return (
    <FlashList
      ref={list}
      data={lines}
      tabIndex={0} // its rows may hold nothing else that a keyboard reaches
      style={style}
      showsVerticalScrollIndicator={false}
      onCommitLayoutEffect={() => orderRows(list.current)}
      keyExtractor={({ section, row }) => `${section}.${row}`}
      getItemType={({ row }) => (row < 0 ? 'section' : 'row')}
      renderItem={({ item: { section, row, item } }) =>
        row < 0 ? (
          <View style={{ height: heightForSection(section) }}>{renderSection?.(section)}</View>
        ) : (
          <View style={{ height: heightForIndexPath({ section, row }) }}>
            {renderIndexPath({ section, row, item: item as Item })}
          </View>
        )
      }
      stickyHeaderIndices={
        headerStickyEnabled ? lines.flatMap(({ row }, index) => (row < 0 ? [index] : [])) : undefined
      }
      refreshControl={
        onRefresh && (
          <KelpaRefreshControl isRefreshing={busy === 'refreshing'} onRefresh={begin('refreshing', onRefresh)} />
        )
      }
      onEndReached={allLoaded ? undefined : begin('loading', onLoading)}
      ListHeaderComponent={renderHeader?.()}
      ListEmptyComponent={renderEmpty?.()}
      ListFooterComponent={
        <>
          {busy === 'loading' && loadingFooter}
          {renderFooter?.()}
        </>
      }
    />
  )
}
