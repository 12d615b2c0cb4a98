import { useCallback, useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { getIGAutoSaveOriginStatus, getIGPostList, getIGPostListLoadMore } from '@/actions/bio/importPosts'
import { RefreshFlatList } from '@/components/lists/RefreshFlatList'
import { SearchEmpty } from '@/components/products/SearchEmpty'
import { LoadingPage } from '@/components/waiting/LoadingPage'
import { OfflinePage } from '@/components/waiting/OfflinePage'
import { COLORS } from '@/core/look/styles'
import { clearImport } from '@/store/post'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import type { SocialMedia } from '@/types/feed'
import { AutoSync } from './AutoSync'
import { ImportedAccount } from './ImportedAccount'
import { InstagramTile, TikTokTile } from './MediaTile'

const renderInstagram = ({ item }: { item: SocialMedia }) => <InstagramTile medium={item} />
const renderTikTok = ({ item }: { item: SocialMedia }) => <TikTokTile medium={item} />

/** The creator's media on Instagram or TikTok; the ticked ones become posts. */
export function CollectPicture() {
  const dispatch = useAppDispatch()
  const isInstagram = useAppSelector(state => state.editorPosition.currentSelectPostPosition === 'IG')
  const media = useAppSelector(state => state.post.IGPostList.data)
  const hasMore = useAppSelector(state => !!state.post.IGPostList.paging?.hasMore)
  const hasFailed = useAppSelector(state => state.post.IGPostListFailed)
  const isLoading = useAppSelector(state => state.post.fetchingIGPostList)
  const isLoadingMore = useAppSelector(state => state.post.fetchingIGPostListLoadMore)

  const load = useCallback(() => {
    void dispatch(getIGPostList())
    void dispatch(getIGAutoSaveOriginStatus())
  }, [dispatch])
  useEffect(() => {
    dispatch(clearImport())
    load()
  }, [dispatch, load])

  if (!media) return hasFailed ? <OfflinePage reload={load} /> : <LoadingPage />
  return (
    <View style={styles.screen}>
      {media.length === 0 ? (
        <SearchEmpty emtyAddredss="Saved" />
      ) : (
        <>
          <AutoSync />
          <ImportedAccount />
          <RefreshFlatList
            data={media}
            keyExtractor={medium => medium.id}
            numColumns={isInstagram ? 3 : 2}
            renderItem={isInstagram ? renderInstagram : renderTikTok}
            refreshing={isLoading}
            onRefresh={load}
            onEndReached={() => dispatch(getIGPostListLoadMore())}
            onEndReachedThreshold={0.2}
            fetchingLoadMore={isLoadingMore}
            hasMore={hasMore}
            hideNoMoreTitle={!hasMore}
          />
        </>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.white },
})
