/*
 * Lists the creator's collections and lets her open, create, share, delete and reorder them. Each
 * visit fetches the list and resends unsaved collections; the rows come from `useCollections`.
 * Opening and creating both pass through `edit`, which asks first if another collection has
 * unsaved changes. Swiping and dragging share the same rows, so an open row switches sorting and
 * scrolling off. A collection without an id is still to be created, and its row has no buttons.
 */
import { CommonActions, type NavigationAction } from '@react-navigation/native'
import Plus from 'lucide-react-native/icons/plus'
import Share from 'lucide-react-native/icons/share-2'
import Trash from 'lucide-react-native/icons/trash-2'
import { useCallback, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { deleteCollectionsList, getCollectionsList, sortCollectionsList } from '@/actions/bio/collections'
import { hasCollectionEdits } from '@/actions/bio/editCollection'
import { showWholeShop } from '@/actions/bio/post'
import { sendUnsavedCollections } from '@/actions/bio/saveCollection'
import { ImageTextButton } from '@/components/buttons/ImageTextButton'
import { DragSort } from '@/components/lists/DragSort'
import { SwipeableRow } from '@/components/lists/SwipeableRow'
import { useVisit } from '@/components/screens/useVisit'
import type { ShareHandle } from '@/components/sharing/ShareSheet'
import { OfflinePage } from '@/components/waiting/OfflinePage'
import { showDragFeedback } from '@/core/haptics'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS, SIZES } from '@/core/look/styles'
import { showModal, showNoCancelModal } from '@/core/messages/showModal'
import { trackClick } from '@/core/tracking/track'
import { useAppSelector, useAppStore } from '@/store/rootStore'
import type { Id } from '@/types/common'
import type { Collection } from '@/types/feed'
import type { ScreenProps } from '@/types/routes'
import { CollectionRow } from './CollectionRow'
import { CollectionSharing } from './CollectionSharing'
import { useLeaveQuestion } from './leaveCollection'
import { useCollections } from './useCollections'

/**
 * The message in `create` spells out this number, so change both together.
 */
const LIMIT = 10
/**
 * Used for the drag list's measures and for the view around each row; the two must agree, since
 * the list is told the size of its children.
 */
const ROW = { width: SIZES.width - 2 * pt(24), height: pt(140) }
const BUTTON_WIDTH = pt(127)

/** The groups that the entries of the page's shop are sorted into. */
export function BioCollections({ navigation }: ScreenProps<'BioCollections'>) {
  // `getState` reads the store at the moment of a press, without drawing the screen anew when
  // edits change.
  const { dispatch, getState } = useAppStore()
  const askToLeave = useLeaveQuestion()
  const collections = useCollections()
  // A failed fetch takes the list's place only when there is nothing to show. With three
  // collections at hand, a failed refresh leaves the three rows standing.
  const isCutOff = useAppSelector(state => state.collections.collectionsListFailed) && collections.length === 0
  const sharing = useRef<ShareHandle>(null)
  const [shared, setShared] = useState<Id>('')
  const [hasOpenRow, setHasOpenRow] = useState(false)

  useVisit(
    useCallback(() => {
      // The unsaved collections are sent without waiting for the list, so neither call may count
      // on the other being done.
      void dispatch(getCollectionsList())
      // What a failing service didn't take gets another chance.
      void dispatch(sendUnsavedCollections())
      // The editor below may have shown a collection that is gone.
      return () => dispatch(showWholeShop)
    }, [dispatch]),
  )

  /** A push may have opened this list above a collection with unsaved changes. */
  function edit(way: NavigationAction) {
    // The action is handed over undone, so that it can be carried out once the question is
    // answered.
    if (hasCollectionEdits(getState())) askToLeave(way)
    else navigation.dispatch(way)
  }
  function create() {
    // At 9 collections the editor opens, at 10 the message comes instead. Rows still without an id
    // count too.
    if (collections.length < LIMIT) return edit(CommonActions.navigate('CreateCollections'))
    showNoCancelModal({
      title: 'Collections limit reached',
      desc: 'You`ve reached the limit of 10 collections.',
      okText: 'OK',
    })
  }
  function share(id: Id) {
    // Kept in state because one `CollectionSharing` serves all rows and takes the id as a prop. It
    // is empty until the first share.
    setShared(id)
    sharing.current?.show()
    trackClick(dispatch, {
      eventName: 'edit_collection_share',
      spmCurr: 'vavorudi.bioedit.collection_share_btn',
      eventData: { bio_collection_id: id },
    })
  }
  function remove({ id, name }: Collection) {
    showModal({
      title: `Delete collection ${name} ?`,
      desc: 'Posts and products in this collection won’t be deleted.',
      cancelText: 'Nope',
      okText: 'Sure',
      // Runs on consent only; the question itself changes nothing.
      onOk: () => void dispatch(deleteCollectionsList(id)),
    })
  }
  function sort(sorted: Collection[]) {
    showDragFeedback()
    // one that is still to be created has none
    void dispatch(sortCollectionsList(sorted.flatMap(({ id }) => id || [])))
  }

  // Asked for only with an id, so `share` and `remove` don't meet an empty one.
  const buttonsOf = (collection: Collection) => [
    {
      title: 'Share',
      icon: Share,
      color: '#4F45EF',
      width: BUTTON_WIDTH,
      onPress(close: () => void) {
        // The row is told to close before the sheet comes up. `hasOpenRow` goes back to false
        // through `onSwipeableClose`; while it is true, the list neither sorts nor scrolls.
        close()
        share(collection.id)
      },
    },
    {
      title: 'Delete',
      icon: Trash,
      color: '#f30000',
      width: BUTTON_WIDTH,
      onPress(close: () => void) {
        // Closes first, so the row is not left open if the creator then answers Nope.
        close()
        remove(collection)
      },
    },
  ]

  // A row's key is its id, or its name while it has none, so the key changes once the service has
  // given an id.
  return (
    <View style={styles.screen}>
      <ImageTextButton
        title="Create a collection "
        source={Plus}
        color="black"
        onPress={create}
        style={styles.create}
        textStyle={styles.createText}
      />
      {isCutOff ? (
        <View style={styles.rest}>
          <OfflinePage reload={() => void dispatch(getCollectionsList())} />
        </View>
      ) : (
        <DragSort
          dataSource={collections}
          parentWidth={ROW.width}
          childrenWidth={ROW.width}
          childrenHeight={ROW.height}
          marginChildrenBottom={pt(16)}
          maxScale={1.02}
          sortable={!hasOpenRow}
          scrollEnabled={!hasOpenRow}
          keyExtractor={({ id, name }) => id || name}
          onDataChange={sort}
          renderItem={collection => (
            <SwipeableRow
              rightThreshold={0}
              rightButtonOptions={collection.id ? buttonsOf(collection) : []}
              onSwipeableOpen={() => setHasOpenRow(true)}
              onSwipeableClose={() => setHasOpenRow(false)}
            >
              <View style={ROW}>
                <CollectionRow
                  collection={collection}
                  onPress={() => edit(CommonActions.navigate('EditCollections', { item: collection }))}
                />
              </View>
            </SwipeableRow>
          )}
        />
      )}
      <CollectionSharing ref={sharing} id={shared} />
    </View>
  )
}

/**
 * The create button takes the width of the rows, to stand flush with them.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', backgroundColor: COLORS.white },
  create: { width: ROW.width, height: pt(88), marginVertical: pt(24) },
  rest: { flex: 1, alignSelf: 'stretch' },
  createText: { ...FONTS.SFProText500, fontSize: pt(28) },
})
