import { type LoadedList, loadList } from '@/actions/loadList'
import { whileBusy } from '@/actions/whileBusy'
import { _delete, _get, _post } from '@/core/client/client'
import { remove } from '@/core/client/remove'
import { requestFailure } from '@/core/client/requestFailure'
import { segment } from '@/core/client/segment'
import { tellFailure } from '@/core/messages/tellFailure'
import { setFetchingSearchProductHistoryList, setSearchProductHistoryList } from '@/store/product'
import { createAppAsyncThunk } from '@/store/rootStore'
import { listOf, recordOf, text } from '@/utils/read'

const PATH = '/kelpa/v2/productsrecentsearches'

const searches = recordOf({ queries: listOf(recordOf({ query: text, queryId: text })) })

const busy = whileBusy(setFetchingSearchProductHistoryList)

const history: LoadedList<ReturnType<typeof searches>> = {
  name: 'product/searchProductHistoryList',
  store: answer => [setSearchProductHistoryList(answer)],
}

export const searchProductHistory = createAppAsyncThunk('Product/searchProductHistory', (_: undefined, { dispatch }) =>
  busy(dispatch, () => dispatch(loadList(history, () => _get({ apiUrl: PATH, data: { count: 10 } }, searches)))),
)

/** Keeps a search with the account; without an argument the one that the product search holds. */
export const addSearchProductHistory = createAppAsyncThunk(
  'Product/addSearchProductHistory',
  async (search: { query?: string } | undefined, { dispatch, getState }) => {
    const query = search?.query ?? getState().product.searchProductListQuery
    if (!query) return
    await busy(dispatch, async () => {
      await _post({ apiUrl: PATH, query })
      await dispatch(searchProductHistory())
    })
  },
)

export const deleteSearchProductHistory = createAppAsyncThunk(
  'Product/deleteSearchProductHistory',
  async ({ queryId }: { queryId: string }, { dispatch }) => {
    if (!queryId) return
    await busy(dispatch, async () => {
      await remove({ apiUrl: `${PATH}/${segment(queryId)}` })
      await dispatch(searchProductHistory())
    }).catch(error => dispatch(tellFailure(requestFailure(error))))
  },
)

export const deleteAllSearchProductHistory = createAppAsyncThunk(
  'Product/deleteAllSearchProductHistory',
  (_: undefined, { dispatch }) => {
    const clear = () =>
      _delete({ apiUrl: PATH }, searches).catch(error => {
        dispatch(tellFailure(requestFailure(error)))
        throw error
      })
    return busy(dispatch, () => dispatch(loadList(history, clear)))
  },
)
