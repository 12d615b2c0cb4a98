import { copyText } from '@/core/messages/copyText'
import { productLink } from '@/core/productLink'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { creatorId } from '@/store/userInfo'
import type { Product } from '@/types/product'

export const useProductLink = (product?: Product) =>
  useAppSelector(state => (product ? productLink(product, creatorId(state)) : ''))

/** Copies the link that earns with this product. */
export function useCopyLink(product?: Product) {
  const dispatch = useAppDispatch()
  const link = useProductLink(product)
  return () => dispatch(copyText(link, 'Product link copied to clipboard.'))
}
