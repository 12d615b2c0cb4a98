import type { ProductPage } from '@/types/product'
import { joinPages } from '@/utils/answers/page'

/** A further page repeats what its search can be filtered by: thousands of brands, which the state holds already. */
export const joinProductPages = (
  { data, categories, brands, retailers }: Partial<ProductPage>,
  page: ProductPage,
): ProductPage => ({
  ...joinPages({ data }, page),
  categories: categories ?? page.categories,
  brands: brands ?? page.brands,
  retailers: retailers ?? page.retailers,
})
