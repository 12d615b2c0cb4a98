import type { Ref } from 'react'
import type { ShareHandle } from '@/components/sharing/ShareSheet'
import { Sharing } from '@/components/sharing/Sharing'
import { productLink } from '@/core/productLink'
import { useAppSelector } from '@/store/rootStore'
import { creatorId } from '@/store/userInfo'
import type { Product } from '@/types/product'

/** The ways to recommend a product. */
export function ShareProduct({ ref, product }: { ref: Ref<Pick<ShareHandle, 'show'>>; product: Product }) {
  const link = useAppSelector(state => productLink(product, creatorId(state)))
  return (
    <Sharing
      ref={ref}
      id="productDetailSheet"
      title="Share"
      cardTitle="Product card"
      type="PRODUCT"
      from="product"
      reqId={product.sku.skuProductId}
      productFrom="Product"
      link={link}
      copied="Product link copied to clipboard"
    />
  )
}
