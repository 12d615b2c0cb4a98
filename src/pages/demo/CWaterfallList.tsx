import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { KelpaRefreshControl } from '@/components/lists/KelpaRefreshControl'
import { ListFooter } from '@/components/lists/ListFooter'
import { RecyclerListLottie } from '@/components/lists/RecyclerListLottie'
import { Image } from '@/components/pictures/Image'
import { SIZES } from '@/core/look/styles'
import type { FeedEntry } from '@/types/feed'
import { placeCards } from '@/utils/masonry'
import { seenCards, useRest } from './seenCards'
import { useFeed } from './useFeed'

const COLUMN = 150

/** Only posts have a cover. */
const coverOf = (entry: FeedEntry) => (entry.type === 'Post' && entry.data.cover.width ? entry.data.cover : undefined)

const heightOf = (entry: FeedEntry) => {
  const cover = coverOf(entry)
  return cover ? (COLUMN * cover.height) / cover.width : 0
}

const drawCover = ({ item }: { item: FeedEntry }) => {
  const cover = coverOf(item)
  return cover && <Image source={{ uri: cover.url }} resizeMode="cover" style={styles.cover} />
}

interface WaterfallProps {
  /** Gets the places of the covers in sight once the list has come to rest. */
  onSeen?: (places: number[]) => void
}

/** The covers of a feed in two columns. */
export function CWaterfallList({ onSeen }: WaterfallProps) {
  const { entries, busy, isComplete, reload, loadMore } = useFeed()
  const list = useRef<View>(null)
  const offset = useRef(0)
  const resting = useRest(() =>
    list.current?.measureInWindow((_x, top, _width, height) => {
      const cards = placeCards(entries, heightOf).places.map(card => ({
        ...card,
        top: top + card.top - offset.current,
      }))
      onSeen?.(seenCards(cards, { top, height }, SIZES.height))
    }),
  )
  const paging = { hasMore: !isComplete, fetchingLoadMore: busy === 'loading' }
  return (
    <View ref={list} style={styles.list}>
      <RecyclerListLottie
        data={entries}
        keyExtractor={(_, position) => `${position}`}
        heightOf={heightOf}
        renderItem={drawCover}
        renderFooter={() => <ListFooter {...paging} />}
        {...paging}
        loading={busy === 'refreshing'}
        onEndReached={loadMore}
        onScroll={({ nativeEvent }) => {
          offset.current = nativeEvent.contentOffset.y
        }}
        scrollViewProps={{
          tabIndex: 0,
          ...resting,
          refreshControl: <KelpaRefreshControl isRefreshing={busy === 'refreshing'} onRefresh={() => reload()} />,
        }}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  list: { flex: 1, overflow: 'hidden', marginHorizontal: 15, marginBottom: 35 },
  cover: { flex: 1, marginVertical: 5 },
})
