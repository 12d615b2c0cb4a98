import { faInstagram } from '@fortawesome/free-brands-svg-icons/faInstagram'
import IdCard from 'lucide-react-native/icons/id-card'
import Link from 'lucide-react-native/icons/link'
import Pin from 'lucide-react-native/icons/pin'
import PinOff from 'lucide-react-native/icons/pin-off'
import Trash from 'lucide-react-native/icons/trash-2'
import { useRef } from 'react'
import { KelpaCard } from '@/components/sharing/KelpaCard'
import type { ShareHandle } from '@/components/sharing/ShareSheet'
import { isUnpublished } from '@/pages/bio/isUnpublished'
import type { FeedEntry } from '@/types/feed'
import { ManagePostSheet } from './ManagePostSheet'
import { useEntrySharing } from './useEntrySharing'

interface EditCollectionsPostDialogProps {
  /** Of the sheet. */
  id: string
  active: boolean
  currentItem: FeedEntry | undefined
  /** In the editor's tab of the collection, where entries are pinned as well. */
  fromContainer?: boolean
  /** Also called by every button. */
  onClose: () => void
  pinToTop?: () => void
  unPinFromTop?: () => void
  deleteOnPressed: () => void
}

/** The sheet of an entry that is shown as part of a collection. */
export function EditCollectionsPostDialog({
  id,
  active,
  currentItem,
  fromContainer = false,
  onClose,
  pinToTop,
  unPinFromTop,
  deleteOnPressed,
}: EditCollectionsPostDialogProps) {
  const card = useRef<ShareHandle>(null)
  const sharing = useEntrySharing(currentItem)
  const isPublished = !currentItem || !isUnpublished(currentItem)

  function shareToInstagram() {
    onClose()
    void sharing.shareToInstagram()
  }
  function copyLink() {
    onClose()
    sharing.copyLink('Item copied.')
  }
  function showCard() {
    onClose()
    card.current?.show()
  }
  const change = (run?: () => void) => () => {
    run?.()
    onClose()
  }

  const shares = [
    { title: 'Instagram', source: faInstagram, onPress: shareToInstagram },
    { title: 'Copy link', source: Link, onPress: copyLink },
    { title: 'KELPA card', source: IdCard, onPress: showCard },
  ]
  const pin = currentItem?.isTop
    ? { title: 'Unpin From Top', source: PinOff, onPress: change(unPinFromTop) }
    : { title: 'Pin to top', source: Pin, onPress: change(pinToTop) }

  return (
    <>
      <ManagePostSheet
        {...{ id, active, onClose }}
        menus={[
          ...(isPublished ? shares : []),
          ...(isPublished && fromContainer ? [pin] : []),
          { title: 'Remove', source: Trash, onPress: change(deleteOnPressed) },
        ]}
      />
      <KelpaCard ref={card} title="Post card" from="collectionPost" {...sharing.card} />
    </>
  )
}
