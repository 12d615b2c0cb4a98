import type { ProductPage } from '@/types/product'
import { uniqueProducts } from '@/utils/uniqueProducts'

/**
 * A further page repeats what its search can be filtered by: thousands of brands, which the state holds already. It also
 * repeats products that newer ones have pushed down, and counts those that were taken out while it was on its way.
 */
export const joinProductPages = (
  { data = [], categories, brands, retailers, collectTotal }: Partial<ProductPage>,
  page: ProductPage,
): ProductPage => ({
  ...page,
  data: uniqueProducts([...data, ...page.data]),
  collectTotal: collectTotal ?? page.collectTotal,
  categories: held(categories) ?? page.categories,
  brands: held(brands) ?? page.brands,
  retailers: held(retailers) ?? page.retailers,
})

/** A first page without a product may have named nothing either. */
const held = <Option>(options: Option[] | undefined) => (options?.length ? options : undefined)
