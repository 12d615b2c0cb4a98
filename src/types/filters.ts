import type { ProductSearchParams } from './product'

/** The product lists that can be filtered and sorted, by the screens that show them. */
export type FilteredList =
  | 'ProductList'
  | 'BioSearchRecs'
  | 'BioSearchMySaved'
  | 'VisualSearchListForBio'
  | 'VisualSearchListForKelpaStore'
  | 'Product'
  | 'KelpaStoreProductList'
  | 'MySaved'

/** What is chosen on the filter screen. Its prices are whole dollars, those of a search are cents. */
export type FilterSelection = Pick<
  ProductSearchParams,
  'attributes' | 'categoryIds' | 'discount' | 'price' | 'retailers' | 'brands'
>
