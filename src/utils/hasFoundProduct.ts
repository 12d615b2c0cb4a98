import type { Product } from '@/types/product'

/** Whether a shop page could be read: it gives a link that earns also without a product. */
export const hasFoundProduct = (product: Partial<Product> | undefined) =>
  Boolean(product?.sku?.title && product.sku.resource.medias.length)
