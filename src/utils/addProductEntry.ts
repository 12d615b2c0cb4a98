import type { AddProductEntry, Product } from '@/types/product'

/** A product as the requests carry it that put it into the shop or into a post. */
export function buildProductItem({ sku, from }: Product): AddProductEntry {
  const { currency, msrp, price, discount, symbol } = sku.price
  return {
    from: from === 'Converts' ? 'ProductFromConvert' : 'ProductFromWarehouse',
    skuId: Number(sku.skuProductId),
    spuId: Number(sku.spuProductId),
    canonicalUrl: sku.canonicalUrl,
    productInfo: {
      title: sku.title,
      brandName: sku.brandName,
      desc: sku.description,
      images: { medias: sku.resource.medias },
      price: { currency, msrp, price, discount, symbol },
      retailer: '',
      siteName: sku.siteName,
    },
  }
}

/** The same for a product that was made from an address. */
export const buildConvertProductItem = (product: Product): AddProductEntry => ({
  ...buildProductItem(product),
  from: 'ProductFromConvert',
})
