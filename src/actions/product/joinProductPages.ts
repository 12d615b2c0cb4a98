import type { ProductPage } from '@/types/product'
import { joinPages } from '@/utils/answers/page'

/** A further page repeats what its search can be filtered by: thousands of brands, which the state holds already. */
export const joinProductPages = (
  { data, categories, brands, retailers }: Partial<ProductPage>,
  page: ProductPage,
): ProductPage => ({
  ...joinPages({ data }, page),
  categories: held(categories) ?? page.categories,
  brands: held(brands) ?? page.brands,
  retailers: held(retailers) ?? page.retailers,
})

/** A first page without a product may have named nothing either. */
const held = <Option>(options: Option[] | undefined) => (options?.length ? options : undefined)
