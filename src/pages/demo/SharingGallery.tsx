import { useRef } from 'react'
import { getShareCard } from '@/actions/app/share'
import { shareIG } from '@/actions/app/sharePicture'
import { TextButton } from '@/components/buttons/TextButton'
import { KelpaCard } from '@/components/sharing/KelpaCard'
import { type ShareHandle, ShareSheet } from '@/components/sharing/ShareSheet'
import { useAppDispatch } from '@/store/rootStore'
import { GallerySection } from './GallerySection'

export function SharingGallery() {
  const dispatch = useAppDispatch()
  const sheet = useRef<ShareHandle>(null)
  const card = useRef<ShareHandle>(null)

  async function shareToInstagram() {
    sheet.current?.close()
    const { url = '' } = await dispatch(getShareCard({ type: 'BIO', fixed: true })).unwrap()
    await shareIG(url, '')
  }
  function openCard() {
    sheet.current?.close()
    card.current?.show()
  }

  return (
    <GallerySection title="Sharing">
      <TextButton title="Share" size="small" color="light" onPress={() => sheet.current?.show()} />
      <ShareSheet
        ref={sheet}
        title="Share my BIO"
        from="account"
        menus={[
          { type: 'ig', title: 'Instagram', onPress: shareToInstagram },
          { type: 'copy', title: 'Copy link', onPress: () => sheet.current?.close() },
          { type: 'kelpa', title: 'KELPA card', onPress: openCard },
        ]}
      />
      <KelpaCard ref={card} title="BIO card" from="account" type="BIO" />
    </GallerySection>
  )
}
