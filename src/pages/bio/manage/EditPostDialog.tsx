import { faInstagram } from '@fortawesome/free-brands-svg-icons/faInstagram'
import IdCard from 'lucide-react-native/icons/id-card'
import Link from 'lucide-react-native/icons/link'
import Pin from 'lucide-react-native/icons/pin'
import PinOff from 'lucide-react-native/icons/pin-off'
import Trash from 'lucide-react-native/icons/trash-2'
import { useRef } from 'react'
import { pinProductOrPostToTop } from '@/actions/bio/post'
import { KelpaCard } from '@/components/sharing/KelpaCard'
import type { ShareHandle } from '@/components/sharing/ShareSheet'
import { usePageClick } from '@/core/tracking/usePageClick'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { ManagePostSheet } from './ManagePostSheet'
import { useEntrySharing } from './useEntrySharing'

interface EditPostDialogProps {
  active: boolean
  /** Also called by every button. */
  onClose: () => void
  pinToTop: () => void
  deleteOnPressed: () => void
}

/** The sheet of the entry of the shop that is `currentEditPost`. */
export function EditPostDialog({ active, onClose, pinToTop, deleteOnPressed }: EditPostDialogProps) {
  const dispatch = useAppDispatch()
  const entry = useAppSelector(state => state.post.currentEditPost.item)
  const card = useRef<ShareHandle>(null)
  const sharing = useEntrySharing(entry)
  const clickPage = usePageClick()

  const click = (eventName: string, area: string) =>
    clickPage(eventName, area, {
      post_id: entry?.type === 'Post' ? entry.data.id : '',
      bio_product_id: entry?.type === 'Product' ? entry.data.sku.skuProductId : '',
    })

  async function shareToInstagram() {
    onClose()
    await sharing.shareToInstagram()
    click('edit_post_share', 'post_ig_btn')
  }
  function copyLink() {
    onClose()
    click('edit_post_share', 'post_copy_link_btn')
    sharing.copyLink('Post link copied')
  }
  function showCard() {
    onClose()
    card.current?.show()
    click('edit_post_share', 'post_kelpa_card_btn')
  }
  const change = (area: string, run: () => void) => () => {
    click('edit_post_pic_click', area)
    run()
    onClose()
  }
  const unpin = () => void dispatch(pinProductOrPostToTop({ isTop: false }))

  return (
    <>
      <ManagePostSheet
        id="bioEdit"
        {...{ active, onClose }}
        menus={[
          { title: 'Instagram', source: faInstagram, onPress: shareToInstagram },
          { title: 'Copy link', source: Link, onPress: copyLink },
          { title: 'KELPA card', source: IdCard, onPress: showCard },
          entry?.isTop
            ? { title: 'Unpin from top', source: PinOff, onPress: change('unpin_btn', unpin) }
            : { title: 'Pin to top', source: Pin, onPress: change('pin_btn', pinToTop) },
          { title: 'Delete', source: Trash, onPress: change('fun_del_btn', deleteOnPressed) },
        ]}
      />
      <KelpaCard
        ref={card}
        title="Post card"
        from="bioEditPost"
        {...sharing.card}
        onSave={() => click('edit_post_share_popup', 'post_kelpa_card_save_btn')}
      />
    </>
  )
}
