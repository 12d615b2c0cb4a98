import { _post } from '@/core/client/client'
import type { ProductSearch } from '@/types/product'
import { productPage } from '@/utils/answers/product'

/**
 * How to ask for the pages of a product list, for `loadList`.
 * Several lists search at the same address: only a newer search for the same one takes the place of an older.
 */
export const askProducts =
  (
    { name }: { name: string },
    path: 'search' | 'recommend-by-post' | 'collection/search',
    search: Partial<ProductSearch>,
  ) =>
  (cursor?: string) => {
    const further = cursor && { cursor, page: path === 'search' ? undefined : search.page }
    return _post({ apiUrl: `/kelpa/v2/product-gateway/${path}`, purpose: name, ...search, ...further }, productPage)
  }
