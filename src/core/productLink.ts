import type { Id } from '@/types/common'
import type { Product } from '@/types/product'
import { setting } from './setting'

/** The address through which a product earns its creator a commission; empty while nobody is known. */
export function productLink({ sku, shortUrl, commission }: Product, creatorId: Id | undefined) {
  if (shortUrl || !creatorId) return shortUrl
  const { canonicalUrl, skuProductId, price } = sku
  return (
    `${setting('SHARE_URL')}/p?originalUrl=${encodeURIComponent(canonicalUrl)}&skuProductId=${encodeURIComponent(skuProductId)}` +
    `&source=Product&price=${price.price}&currencyCode=${commission.currencyCode}&creatorId=${creatorId}`
  )
}
