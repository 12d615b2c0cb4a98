import { _get, _post } from '@/core/client/client'
import { setSearchHistory } from '@/store/product'
import { createAppAsyncThunk } from '@/store/rootStore'

const PATH = '/kelpa/v2/productsrecentsearches'

export const searchProductHistory = createAppAsyncThunk(
  'Product/searchProductHistory',
  async (_: undefined, { dispatch }) => {
    try {
      const answer = await _get<{ queries?: { query: string; queryId: string }[] }>({
        apiUrl: PATH,
        data: { count: 10 },
      })
      dispatch(setSearchHistory(answer.data.data.queries ?? []))
    } catch {
      // the searches loaded last stay
    }
  },
)

/** Keeps a search with the account; without an argument the one that the product search holds. */
export const addSearchProductHistory = createAppAsyncThunk(
  'Product/addSearchProductHistory',
  async (search: { query?: string } | undefined, { dispatch, getState }) => {
    const query = search?.query || getState().product.searchProductListQuery
    if (!query) return
    try {
      await _post({ apiUrl: PATH, query })
      await dispatch(searchProductHistory())
    } catch {
      // the search itself goes on
    }
  },
)
