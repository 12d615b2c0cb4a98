import { useRef } from 'react'
import { TextButton } from '@/components/buttons/TextButton'
import type { ShareHandle } from '@/components/sharing/ShareSheet'
import { Sharing } from '@/components/sharing/Sharing'
import { GallerySection } from './GallerySection'

export function SharingGallery() {
  const sharing = useRef<Pick<ShareHandle, 'show'>>(null)
  return (
    <GallerySection title="Sharing">
      <TextButton title="Share" size="small" color="light" onPress={() => sharing.current?.show()} />
      <Sharing
        ref={sharing}
        title="Share my BIO"
        cardTitle="BIO card"
        type="BIO"
        from="account"
        link=""
        copied="Bio link copied"
      />
    </GallerySection>
  )
}
