import type { AddProductEntry, Product } from '@/types/product'

/** A product as the requests carry it that put it into the shop or into a post. */
export function buildProductItem({ sku, from }: Product): AddProductEntry {
  const { price } = sku ?? {}
  return {
    from: from === 'Converts' ? 'ProductFromConvert' : 'ProductFromWarehouse',
    skuId: Number(sku?.skuProductId ?? 0),
    spuId: Number(sku?.spuProductId ?? 0),
    canonicalUrl: sku?.canonicalUrl ?? '',
    productInfo: {
      title: sku?.title ?? '',
      brandName: sku?.brandName ?? '',
      desc: sku?.description ?? '',
      images: { medias: sku?.resource?.medias ?? [] },
      price: {
        currency: price?.currency ?? '',
        msrp: price?.msrp ?? 0,
        price: price?.price ?? 0,
        discount: price?.discount ?? 0,
        symbol: price?.symbol ?? '',
      },
      retailer: '',
      siteName: sku?.siteName ?? '',
    },
  }
}

/** The same for a product that was made from an address. */
export const buildConvertProductItem = (product: Product): AddProductEntry => ({
  ...buildProductItem(product),
  from: 'ProductFromConvert',
})
