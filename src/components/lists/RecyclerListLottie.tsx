import {
  memo,
  type ReactElement,
  type ReactNode,
  type Ref,
  useDeferredValue,
  useEffect,
  useImperativeHandle,
  useMemo,
  useRef,
  useState,
} from 'react'
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewProps,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native'
import { SIZES } from '@/core/look/styles'
import { type CardPlace, cardHeight, cardsBetween, type MasonryEntry, placeCards } from '@/utils/masonry'
import { type RowsHandle, useNearRows } from './useNearRows'
import { useNextPage } from './useNextPage'

interface CardInfo<Entry> {
  type: 'ITEM'
  item: Entry
  index: number
}

export interface MasonryHandle {
  scrollTo: (target: { x?: number; y?: number; animated?: boolean }) => void
}

interface MasonryProps<Entry> {
  ref?: Ref<MasonryHandle>
  data: readonly Entry[] | undefined
  keyExtractor: (entry: Entry, position: number) => string
  numColumns?: 1 | 2
  /** Of a card; entries of a creator's shop need no other. */
  heightOf?: (entry: Entry) => number
  renderItem: (card: CardInfo<Entry>) => ReactNode
  renderHeader?: () => ReactNode
  headerHeight?: number
  renderFooter?: () => ReactNode
  /** Stays at the top once the first cards have scrolled under it. */
  overrideRowRenderer?: () => ReactNode
  /** Takes the place of the whole grid while it has no cards. */
  emptyComponent?: ReactElement
  /** Outer margin of the grid. */
  gap?: number
  /** Asks for the next page; only called while there is one and none is loading. */
  onEndReached?: () => void
  onEndReachedThreshold?: number
  hasMore?: boolean
  loading?: boolean
  fetchingLoadMore?: boolean
  initialOffset?: number
  initialRenderIndex?: number
  renderAheadOffset?: number
  onScroll?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void
  scrollViewProps?: ScrollViewProps
}

/** Columns of posts and products. All heights are known beforehand, so nothing is measured while it scrolls. */
export function RecyclerListLottie<Entry>(props: MasonryProps<Entry>) {
  const { data, emptyComponent, scrollViewProps } = props
  if (data?.length || !emptyComponent) return <Masonry {...props} />
  return (
    <ScrollView {...scrollViewProps} contentContainerStyle={[styles.empty, scrollViewProps?.contentContainerStyle]}>
      {emptyComponent}
    </ScrollView>
  )
}

const NO_CARDS: readonly never[] = []

/** Kept by entry: a pin or a removal may move thousands of cards, but changes no height. */
const heights = new WeakMap<object, number>()

function shopCardHeight(entry: unknown) {
  const card = entry as MasonryEntry
  const height = heights.get(card) ?? cardHeight(card, SIZES.width)
  heights.set(card, height)
  return height
}

function Masonry<Entry>({
  ref,
  data = NO_CARDS,
  keyExtractor,
  numColumns = 2,
  heightOf = shopCardHeight,
  renderItem,
  renderHeader,
  headerHeight = 0,
  renderFooter,
  overrideRowRenderer,
  gap = 0,
  onEndReachedThreshold = 20,
  initialOffset = 0,
  initialRenderIndex,
  renderAheadOffset = SIZES.height,
  onScroll,
  scrollViewProps,
  ...paging
}: MasonryProps<Entry>) {
  const scrollView = useRef<ScrollView>(null)
  const cardsHandle = useRef<RowsHandle>(null)
  const offset = useRef(0)
  const [viewport, setViewport] = useState(SIZES.height)
  const [pinned, setPinned] = useState(false)
  useImperativeHandle(ref, () => ({ scrollTo: target => scrollView.current?.scrollTo(target) }), [])

  const { places, height } = useMemo(() => placeCards(data, heightOf, numColumns), [data, heightOf, numColumns])

  const atEnd = () => headerHeight + height - offset.current - viewport <= onEndReachedThreshold
  const askAtEnd = useNextPage(atEnd, { data, ...paging })
  // A short page leaves the end in sight without any scrolling.
  useEffect(askAtEnd)

  function scrolled(event: NativeSyntheticEvent<NativeScrollEvent>) {
    offset.current = event.nativeEvent.contentOffset.y
    cardsHandle.current?.follow(offset.current)
    setPinned(offset.current > headerHeight)
    askAtEnd()
    onScroll?.(event)
  }

  const started = useRef(false)
  function goToStart() {
    if (started.current) return
    started.current = true
    const first = places[initialRenderIndex ?? -1]
    const y = first ? headerHeight + first.top : initialOffset
    if (y) scrollView.current?.scrollTo({ y, animated: false })
  }

  return (
    <View style={styles.list}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        {...scrollViewProps}
        ref={scrollView}
        scrollEventThrottle={16}
        onScroll={scrolled}
        onLayout={event => setViewport(event.nativeEvent.layout.height)}
        onContentSizeChange={goToStart}
      >
        <View style={[styles.header, { height: headerHeight }]}>{renderHeader?.()}</View>
        <View style={{ height }}>
          <Cards
            ref={cardsHandle}
            {...{ data, places, keyExtractor, renderItem, gap, headerHeight, viewport, renderAheadOffset }}
          />
        </View>
        {renderFooter?.()}
      </ScrollView>
      {pinned && overrideRowRenderer && <View style={styles.pinned}>{overrideRowRenderer()}</View>}
    </View>
  )
}

interface CardsProps<Entry> extends Pick<MasonryProps<Entry>, 'keyExtractor' | 'renderItem'> {
  ref: Ref<RowsHandle>
  data: readonly Entry[]
  places: readonly CardPlace[]
  gap: number
  headerHeight: number
  viewport: number
  renderAheadOffset: number
}

/** The cards near the window: all that is drawn anew while the list scrolls. */
function Cards<Entry>({
  ref,
  data,
  places,
  viewport,
  renderAheadOffset,
  headerHeight,
  keyExtractor,
  gap,
  ...card
}: CardsProps<Entry>) {
  const columns = useMemo(() => columnStyles(gap), [gap])
  const { drawn, setFocused } = useNearRows(ref, {
    count: data.length,
    between: (top, bottom) => cardsBetween(places, top, bottom),
    viewport,
    renderAheadOffset,
    headerHeight,
  })

  return drawn.map(position => {
    const item = data[position] as Entry
    const { column, ...place } = places[position] as CardPlace
    return (
      <Card
        key={keyExtractor(item, position)}
        {...place}
        {...card}
        column={columns[column]}
        item={item}
        index={position}
        onFocus={setFocused}
      />
    )
  })
}

interface CardProps<Entry> extends Omit<CardPlace, 'column'>, Pick<MasonryProps<Entry>, 'renderItem'> {
  column: ViewStyle
  item: Entry
  index: number
  onFocus: (index: number) => void
}

const Card = memo(function Card<Entry>({ column, top, height, item, index, renderItem, onFocus }: CardProps<Entry>) {
  // When a card goes or comes, those after it move at once. What they show is drawn anew after that.
  const shownIndex = useDeferredValue(index)
  const content = useMemo(() => renderItem({ type: 'ITEM', item, index: shownIndex }), [renderItem, item, shownIndex])
  return (
    <View onFocus={() => onFocus(index)} style={[column, { top, height }]}>
      {content}
    </View>
  )
}) as <Entry>(props: CardProps<Entry>) => ReactNode

function columnStyles(gap: number) {
  const card = { position: 'absolute', left: 0, width: '50%', paddingLeft: gap, paddingRight: gap / 6 } as const
  return StyleSheet.create({
    left: card,
    right: { ...card, left: '50%', paddingLeft: gap / 6, paddingRight: gap },
    both: { ...card, width: '100%' },
  })
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  empty: { flexGrow: 1 },
  // What hangs out of the header lies over the cards.
  header: { zIndex: 1 },
  pinned: { position: 'absolute', top: 0, left: 0, right: 0 },
})
