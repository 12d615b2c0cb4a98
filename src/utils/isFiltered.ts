import type { ProductSearchParams } from '@/types/product'

/** Whether a list of products could hold more without its filters. */
export const isFiltered = ({ price, brands, retailers, categoryIds, discount, attributes }: ProductSearchParams) =>
  price.min + price.max > 0 || [brands, retailers, categoryIds, discount, attributes].some(chosen => chosen.length > 0)
