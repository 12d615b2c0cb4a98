/*
 * Shows the shop's entries in an endless grid for picking. List, loading flags and cover live in
 * the store; opening the screen covers the grid, empties the old list and starts a load. The cover
 * goes after a fixed time, when the screen is left, or when the store's flag is otherwise cleared.
 * Until then, neither the offline page nor the empty one can appear.
 */
import { useCallback } from 'react'
import { StyleSheet, View } from 'react-native'
import { loadEntriesToPick, loadMoreEntriesToPick } from '@/actions/bio/pickEntries'
import { KelpaRefreshControl } from '@/components/lists/KelpaRefreshControl'
import { RecyclerListLottie } from '@/components/lists/RecyclerListLottie'
import { SearchEmpty } from '@/components/products/SearchEmpty'
import { useVisit } from '@/components/screens/useVisit'
import { LoadingDots } from '@/components/waiting/LoadingDots'
import { LoadingPage } from '@/components/waiting/LoadingPage'
import { OfflinePage } from '@/components/waiting/OfflinePage'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'
import { setIsPostListCovered, setPostList } from '@/store/collections'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import type { FeedEntry } from '@/types/feed'
import { EntryToPick } from './EntryToPick'

/** Milliseconds that the grid stays covered after the screen opens. */
const COVERED = 8000

/**
 * Kept outside the component so that the grid gets the same function on each render.
 */
const renderCard = ({ item }: { item: FeedEntry }) => <EntryToPick entry={item} />

/** The whole shop, to tick what comes into the collection being edited. */
export function AddPostToCollection() {
  const dispatch = useAppDispatch()
  const entries = useAppSelector(state => state.collections.postList.data)
  const isLoading = useAppSelector(state => state.collections.fetchingPostList)
  const isLoadingMore = useAppSelector(state => state.collections.fetchingPostListLoadMore)
  const hasMore = useAppSelector(state => state.collections.postListHasMore)
  const isCovered = useAppSelector(state => state.collections.isPostListCovered)
  const load = () => void dispatch(loadEntriesToPick())

  // Depends on `dispatch` alone. `load` is a new function on each render, so using it here would
  // make the callback new each time too.
  useVisit(
    useCallback(() => {
      const cover = (isCovered: boolean) => dispatch(setIsPostListCovered(isCovered))
      // Has to come before the list is emptied: with no entries, no load running and no cover, the
      // offline page would flash up.
      cover(true)
      // ticks of the last visit don't count
      dispatch(setPostList({}))
      void dispatch(loadEntriesToPick())
      // The third argument is handed to `cover`, so the timer calls `cover(false)` after 8
      // seconds.
      const timer = setTimeout(cover, COVERED, false)
      return () => {
        // Stops a timer of this visit from uncovering the grid early in the next one. The flag is
        // cleared by hand, as it outlives the component in the store.
        clearTimeout(timer)
        cover(false)
      }
    }, [dispatch]),
  )

  // Undefined entries mean that no list has come, an empty array that the shop has nothing to
  // show. The next line can't catch the first case, since `undefined?.length` isn't 0.
  if (!entries && !isLoading && !isCovered) return <OfflinePage reload={load} />
  if (entries?.length === 0 && !isLoading && !isCovered) return <SearchEmpty emtyAddredss="Products" />
  // The grid is drawn under the cover, so its cards can be built before they are seen. Pulling to
  // refresh loads again without covering it.
  return (
    <View style={styles.screen}>
      <RecyclerListLottie
        data={entries}
        keyExtractor={entry => entry.id}
        renderItem={renderCard}
        gap={pt(24)}
        renderFooter={() => isLoadingMore && <LoadingDots style={styles.dots} />}
        onEndReached={() => void dispatch(loadMoreEntriesToPick())}
        loading={isLoading}
        fetchingLoadMore={isLoadingMore}
        hasMore={hasMore}
        scrollViewProps={{
          refreshControl: <KelpaRefreshControl isRefreshing={isLoading} onRefresh={load} />,
        }}
      />
      {isCovered && <LoadingPage style={styles.cover} />}
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.white },
  dots: { marginVertical: pt(40), alignSelf: 'center' },
  cover: { position: 'absolute', backgroundColor: COLORS.white },
})
