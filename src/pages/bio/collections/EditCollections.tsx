import Ellipsis from 'lucide-react-native/icons/ellipsis'
import Plus from 'lucide-react-native/icons/plus'
import { useCallback, useLayoutEffect, useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import {
  editCollection,
  loadEditedEntries,
  loadMoreEditedEntries,
  removeEditedEntry,
} from '@/actions/bio/editCollection'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { ImageTextButton } from '@/components/buttons/ImageTextButton'
import { KelpaRefreshControl } from '@/components/lists/KelpaRefreshControl'
import { RecyclerListLottie } from '@/components/lists/RecyclerListLottie'
import { Vector } from '@/components/pictures/Vector'
import { useMoveOn } from '@/components/screens/useMoveOn'
import { LoadingDots } from '@/components/waiting/LoadingDots'
import { LoadingPage } from '@/components/waiting/LoadingPage'
import { OfflinePage } from '@/components/waiting/OfflinePage'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { showMention } from '@/core/messages/showMention'
import { ShopTile } from '@/pages/bio/editor/ShopTile'
import { EditCollectionsPostDialog } from '@/pages/bio/manage/EditCollectionsPostDialog'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import type { FeedEntry } from '@/types/feed'
import type { ScreenProps } from '@/types/routes'
import { NameField } from './NameField'

/** Names a collection, new or not, and chooses what it holds. Nothing is sent before it is saved. */
export function EditCollections({ navigation, route }: ScreenProps<'CreateCollections' | 'EditCollections'>) {
  const dispatch = useAppDispatch()
  const moveOn = useMoveOn()
  const collection = route.params?.item
  const { data, page } = useAppSelector(state => state.collections.localItemData)
  const isLoading = useAppSelector(state => state.collections.fetchingLocalItemData)
  const isLoadingMore = useAppSelector(state => state.collections.fetchingLocalItemDataLoadMore)
  const [name, setName] = useState(collection?.name ?? '')
  const [headHeight, setHeadHeight] = useState(0)
  const [managed, setManaged] = useState<FeedEntry>()
  const [isManaging, setIsManaging] = useState(false)

  useLayoutEffect(() => {
    dispatch(editCollection(moveOn, collection))
  }, [dispatch, collection, moveOn])

  const load = () => void dispatch(loadEditedEntries(moveOn))
  /** The collection holds entries, but they could not be loaded. */
  const isMissing = !isLoading && !data?.data.length && !!page?.total && !page.cursor
  const renderCard = useCallback(
    ({ item }: { item: FeedEntry }) => (
      // one that is still to be saved has no place in the collection yet, so none at its top
      <ShopTile entry={item.checked ? { ...item, isTop: false } : item} withCounts>
        <DefaultButton
          accessibilityLabel={`Manage ${item.type === 'Post' ? item.data.title || 'post' : item.data.sku.title}`}
          hitSlop={10}
          onPress={() => {
            setManaged(item)
            setIsManaging(true)
          }}
          style={styles.more}
        >
          <Vector icon={Ellipsis} size={pt(32)} color={COLORS.white} />
        </DefaultButton>
      </ShopTile>
    ),
    [],
  )

  function remove() {
    if (managed) dispatch(removeEditedEntry(managed))
    void dispatch(showMention({ mentionText: 'Item removed from this collection.' }))
  }

  const head = (
    <View style={styles.head} onLayout={({ nativeEvent }) => setHeadHeight(nativeEvent.layout.height)}>
      <NameField ownName={collection?.name ?? ''} name={name} onChange={setName} />
      <ImageTextButton
        title={`Add items (${page?.total ?? 0} / 999)`}
        source={Plus}
        color="light"
        disabled={!name}
        onPress={() => navigation.navigate('AddPostToCollection')}
        style={[styles.add, !name && styles.disabled]}
        textStyle={styles.addText}
      />
      {!!data?.data.length && <Text style={styles.heading}>Item added</Text>}
    </View>
  )

  return (
    <View style={styles.screen}>
      <RecyclerListLottie
        data={data?.data}
        keyExtractor={entry => entry.id}
        renderItem={renderCard}
        gap={pt(24)}
        headerHeight={headHeight}
        renderHeader={() => head}
        renderFooter={() => (
          <>
            {isLoadingMore && <LoadingDots style={styles.dots} />}
            {isMissing && (
              <View style={styles.missing}>
                <OfflinePage reload={load} />
              </View>
            )}
          </>
        )}
        onEndReached={() => void dispatch(loadMoreEditedEntries())}
        onEndReachedThreshold={100}
        loading={isLoading}
        fetchingLoadMore={isLoadingMore}
        hasMore={!!page?.cursor}
        scrollViewProps={{
          keyboardShouldPersistTaps: 'handled',
          refreshControl: <KelpaRefreshControl isRefreshing={isLoading} onRefresh={load} />,
        }}
      />
      {isLoading && <LoadingPage style={styles.cover} />}
      <EditCollectionsPostDialog
        id="bioCollectionsEdit"
        active={isManaging}
        currentItem={managed}
        onClose={() => setIsManaging(false)}
        deleteOnPressed={remove}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.white },
  // as high as what it holds, whatever room the grid has kept for it
  head: { position: 'absolute', top: 0, left: 0, right: 0, padding: pt(24) },
  add: { width: '100%', height: pt(88), marginTop: pt(32) },
  disabled: { opacity: 0.4 },
  addText: { ...FONTS.SFProText500, fontSize: pt(28) },
  heading: {
    ...FONTS.SFProText500,
    marginTop: pt(40),
    fontSize: pt(28),
    lineHeight: pt(40),
    color: COLORS.weightBlack,
  },
  more: {
    position: 'absolute',
    top: pt(8),
    right: pt(8),
    width: pt(48),
    height: pt(48),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: pt(24),
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  missing: { height: pt(640) },
  dots: { marginVertical: pt(40), alignSelf: 'center' },
  cover: { position: 'absolute', backgroundColor: COLORS.white },
})
