import type { AskOptions } from '@/actions/loadList'
import { _post, removePendingRequestImmediately } from '@/core/client/client'
import type { ProductSearch } from '@/types/product'
import { productPage } from '@/utils/answers/product'

const GATEWAY = '/kelpa/v2/product-gateway'

/** Nobody waits for a list's search any more. */
export const stopSearch = ({ name }: { name: string }) =>
  removePendingRequestImmediately([{ method: 'post', url: `${GATEWAY}/search`, purpose: name }])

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
  (cursor?: string, options?: AskOptions) => {
    const further = cursor && { cursor, page: path === 'search' ? undefined : search.page }
    return _post({ apiUrl: `${GATEWAY}/${path}`, purpose: name, ...search, ...further, ...options }, productPage)
  }
