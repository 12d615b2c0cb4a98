import type { Commission, Product, ProductSearch, Retailer } from '@/types/product'

// What clicks and exposures say about a product or a retailer. The keys are the tracking service's own.

/** Lists hand over the record itself or the row that holds it. */
type OrRow<Item> = Item | { item: Item }

const recordOf = <Item extends object>(value: OrRow<Item>) => (('item' in value && value.item) || value) as Item

const productOf = (value: OrRow<Product | { product: Product }>) => {
  const record = recordOf(value)
  return 'product' in record ? record.product : record
}

const productFacts = ({ sku, commission }: Product) => ({
  spu_id: sku?.spuId ?? '',
  sku_id: sku?.skuId ?? '',
  item_name: sku?.title ?? '',
  brand: sku?.brandName ?? '',
  sale_price: sku?.price?.price ?? 0,
  old_price: sku?.price?.msrp ?? 0,
  discount: sku?.price?.discount ?? 0,
  /** The most the creator earns, in currency units. */
  earing: (commission?.commissionAmountMax ?? 0) / 100,
  retailer: sku?.siteName ?? '',
  image: sku?.resource?.medias?.[0]?.detail?.originalUrl ?? '',
})

const withoutCountries = ({ countries, ...rest }: Partial<Commission> = {}) => rest

/** The search that a product list shows, its paging and, while products go to a post, that post. */
type ListContext = Partial<ProductSearch>

/** For lists of search results, recommendations, saved and converted products. */
export function getBioListData(value: OrRow<Product>, context: ListContext) {
  const product = recordOf(value)
  return {
    ...productFacts(product),
    post_id: context.postId ?? '',
    commission: withoutCountries(product.commission),
    keyword: context.query ?? '',
    res_num: 0,
    sort_by: context.sort ?? '',
    page_size: context.pageSize ?? 0,
    page_num: context.page ?? 0,
    cate_dis_id: product.sku?.stdCateId ?? '',
    cate_pub_id: product.sku?.stdSubCateId ?? '',
    cate_dis_name: product.sku?.stdCateName ?? '',
    cate_pub_name: product.sku?.stdSubCateName ?? '',
    filter: {
      categoryIds: context.categoryIds ?? [],
      discount: context.discount ?? [],
      price: context.price ?? { max: 0, min: 0 },
      attribute: context.attributes ?? [],
    },
  }
}

/** For the actions of the product page. */
export const getProductDetailExData = (value: OrRow<Product | { product: Product }>) => productFacts(productOf(value))

/** For the store's feed and floors. */
export function getProductHomeData(value: OrRow<Product>, pos: number) {
  const product = recordOf(value)
  return { ...productFacts(product), commission: product.commission ?? {}, pos }
}

/** For the products of an activity. */
export function getProductSecondExData(value: OrRow<Product | { product: Product }>) {
  const product = productOf(value)
  return { ...productFacts(product), commission: withoutCountries(product.commission) }
}

export function getRetailerListData(value: OrRow<Retailer>, context: { query?: string; sort?: string }) {
  const retailer = recordOf(value)
  return {
    retailer_id: retailer.id ?? '',
    retailer_name: retailer.brandName ?? '',
    commission: retailer.displayCommissionRate ?? '',
    keyword: context.query ?? '',
    sort: context.sort ?? '',
    commission_type: retailer.method ?? '',
  }
}
