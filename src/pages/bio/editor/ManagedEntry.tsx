import { collectionPinToTop, deleteCollectionDetail } from '@/actions/bio/collections'
import { deletePostFromMasnory, pinProductOrPostToTop } from '@/actions/bio/post'
import { showMention } from '@/core/messages/showMention'
import { showModal } from '@/core/messages/showModal'
import { EditCollectionsPostDialog } from '@/pages/bio/manage/EditCollectionsPostDialog'
import { EditPostDialog } from '@/pages/bio/manage/EditPostDialog'
import { type AppDispatch, useAppDispatch, useAppSelector } from '@/store/rootStore'
import { entryKey } from '@/utils/entryKey'
import { shownEntries } from './shownEntries'

const MOST_PINS = 3

interface ManagedEntryProps {
  isOpen: boolean
  onClose: () => void
}

/** What can be done with the entry that was pressed: in the shop, or in the collection that is shown. */
export function ManagedEntry({ isOpen, onClose }: ManagedEntryProps) {
  const dispatch = useAppDispatch()
  const inCollection = useAppSelector(state => state.collections.changeClickCollection)
  const collectionId = useAppSelector(state => state.collections.itemCollectionDetailList.data?.id ?? '')
  const entry = useAppSelector(state => state.post.currentEditPost.item)
  const entries = useAppSelector(shownEntries)

  const refusePin = () => void dispatch(showMention({ mentionText: 'Maxinum 3 pinned items allowed', isUrgent: true }))

  const pinInShop = () => {
    // Pinned entries stand first.
    const isFull = entries.slice(0, MOST_PINS).filter(({ isTop }) => isTop).length === MOST_PINS
    if (isFull) refusePin()
    else void dispatch(pinProductOrPostToTop({ isTop: true }))
  }
  const pinInCollection = (isTop: boolean) => () => {
    const isFull = entries.filter(({ isTop }) => isTop).length >= MOST_PINS
    if (isTop && isFull) refusePin()
    else void dispatch(collectionPinToTop({ id: collectionId, sourceId: entry?.uniqueCode ?? '', isTop }))
  }

  return (
    <>
      <EditPostDialog
        active={isOpen && !inCollection}
        onClose={onClose}
        pinToTop={pinInShop}
        deleteOnPressed={() => askToDelete(dispatch)}
      />
      <EditCollectionsPostDialog
        id="bioCollectionsContainer"
        fromContainer
        active={isOpen && inCollection}
        currentItem={entry}
        onClose={onClose}
        pinToTop={pinInCollection(true)}
        unPinFromTop={pinInCollection(false)}
        deleteOnPressed={() => {
          if (entry) void dispatch(deleteCollectionDetail({ id: collectionId, sourceId: entryKey(entry) }))
        }}
      />
    </>
  )
}

/** Deletes the entry that was pressed, if the creator is sure. */
export const askToDelete = (dispatch: AppDispatch) =>
  showModal({
    title: 'Delete this item?',
    desc: 'This action cannot be undone.',
    cancelText: 'Nope',
    okText: 'Sure',
    onOk: () => void dispatch(deletePostFromMasnory()),
  })
