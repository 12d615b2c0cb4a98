import { useInstagram } from '@/components/sharing/useInstagram'
import { copyText } from '@/core/messages/copyText'
import { productLink } from '@/core/productLink'
import { useShareLink } from '@/pages/bio/useShareLink'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { creatorId } from '@/store/userInfo'
import type { FeedEntry } from '@/types/feed'

/** The ways to share one entry of the page's shop. */
export function useEntrySharing(entry: FeedEntry | undefined) {
  const dispatch = useAppDispatch()
  const creator = useAppSelector(creatorId)
  const linkTo = useShareLink()
  const shareCardOnInstagram = useInstagram()

  const isPost = entry?.type === 'Post'
  const type = isPost ? 'POST' : 'PRODUCT'
  const id = isPost ? entry.data.id : entry?.data.sku.skuProductId

  const linkText = () => {
    if (isPost) return `Click here for a quick shop of featured items with discounts: ${linkTo('post', id)}`
    return entry ? productLink(entry.data, creator) : ''
  }

  return {
    /** For the dialog that shows the entry's card. */
    card: { type, reqId: id } as const,
    copyLink: (saying: string) => dispatch(copyText(linkText(), saying)),
    shareToInstagram: () => shareCardOnInstagram({ type, id }),
  }
}
