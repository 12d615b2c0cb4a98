import { resetFilterAllData } from '@/store/filterIndex'
import { INITIAL_SEARCH_PARAMS, setSearchParams } from '@/store/product'
import { createAppAsyncThunk } from '@/store/rootStore'

/** Clears every chosen filter, also for the list that is on screen. The sort order stays. */
export const reactAllData = createAppAsyncThunk('indexFilter/reactAllData', (_: undefined, { dispatch, getState }) => {
  const { sort, postId } = getState().product.searchParams
  dispatch(resetFilterAllData())
  dispatch(setSearchParams({ ...INITIAL_SEARCH_PARAMS, sort, postId }))
})

/** Puts the filters back to their start, as before a new search. */
export const reactComponentsAllData = createAppAsyncThunk(
  'indexFilter/reactComponentsAllData',
  (_: undefined, { dispatch }) => {
    dispatch(resetFilterAllData())
  },
)
