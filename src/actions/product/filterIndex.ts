import { resetFilterAllData, setSearchIndexParams } from '@/store/filterIndex'
import { INITIAL_SEARCH_PARAMS, setSearchParams } from '@/store/product'
import { type AppDispatch, createAppAsyncThunk, type RootState } from '@/store/rootStore'
import type { Id } from '@/types/common'

const clearFilters = (categoryIds: Id[]) => (dispatch: AppDispatch, getState: () => RootState) => {
  const { sort, postId } = getState().product.searchParams
  dispatch(resetFilterAllData())
  dispatch(setSearchIndexParams({ ...getState().filterIndex.searchIndexParams, categoryIds }))
  dispatch(setSearchParams({ ...INITIAL_SEARCH_PARAMS, sort, postId, categoryIds }))
}

/** Clears every chosen filter, also for the list that is on screen. The sort order stays. */
export const reactAllData = createAppAsyncThunk('indexFilter/reactAllData', (_: undefined, { dispatch }) =>
  dispatch(clearFilters([])),
)

/** The same, but the chosen category is kept at its top level. */
export const reactAllDataNotCategory = createAppAsyncThunk(
  'indexFilter/reactAllDataNotCategory',
  (_: undefined, { dispatch, getState }) =>
    dispatch(clearFilters(getState().filterIndex.searchIndexParams.categoryIds.slice(0, 1))),
)

/** Puts the filters back to their start, as before a new search. */
export const reactComponentsAllData = createAppAsyncThunk(
  'indexFilter/reactComponentsAllData',
  (_: undefined, { dispatch }) => {
    dispatch(resetFilterAllData())
  },
)
