import { type LoadedList, loadList } from '@/actions/loadList'
import { _get, _post } from '@/core/client/client'
import { setSearchHistory } from '@/store/product'
import { createAppAsyncThunk } from '@/store/rootStore'
import { listOf, recordOf, text } from '@/utils/read'

const PATH = '/kelpa/v2/productsrecentsearches'

const searches = recordOf({ queries: listOf(recordOf({ query: text, queryId: text })) })

const history: LoadedList<ReturnType<typeof searches>> = {
  name: 'product/searchHistory',
  store: ({ queries }) => [setSearchHistory(queries)],
}

export const searchProductHistory = createAppAsyncThunk('Product/searchProductHistory', (_: undefined, { dispatch }) =>
  dispatch(loadList(history, () => _get({ apiUrl: PATH, data: { count: 10 } }, searches))),
)

/** Keeps a search with the account; without an argument the one that the product search holds. */
export const addSearchProductHistory = createAppAsyncThunk(
  'Product/addSearchProductHistory',
  async (search: { query?: string } | undefined, { dispatch, getState }) => {
    const query = search?.query || getState().product.searchProductListQuery
    if (!query) return
    await _post({ apiUrl: PATH, query })
    await dispatch(searchProductHistory())
  },
)
