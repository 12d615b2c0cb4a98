import type { Product } from '@/types/product'

/** Each product once, where it stands first. One without an id could neither be opened nor added. */
export function uniqueProducts(products: Product[]) {
  const ids = new Set([''])
  return products.filter(({ sku: { skuProductId } }) => !ids.has(skuProductId) && ids.add(skuProductId))
}
