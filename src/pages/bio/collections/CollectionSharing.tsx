import type { Ref } from 'react'
import type { ShareHandle } from '@/components/sharing/ShareSheet'
import { Sharing } from '@/components/sharing/Sharing'
import { useShareLink } from '@/pages/bio/useShareLink'
import type { Id } from '@/types/common'

/** The ways to share a collection. */
export function CollectionSharing({ ref, id }: { ref: Ref<Pick<ShareHandle, 'show'>>; id: Id }) {
  const linkTo = useShareLink()
  return (
    <Sharing
      ref={ref}
      id="collectionShareSheet"
      title="Share my collection"
      cardTitle="Collection card"
      type="COLLECTION"
      from="collection"
      reqId={id}
      link={linkTo('collection', id)}
      copied="Collection link copied"
    />
  )
}
