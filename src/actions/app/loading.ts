import { setLoadingVisible } from '@/store/loading'
import { createAppAsyncThunk } from '@/store/rootStore'

const LONGEST = 30_000

/** Shows or hides the loading layer, which never stays longer than 30 s. */
export const showLoading = createAppAsyncThunk('Loading/showLoading', (visible: boolean, { dispatch }) => {
  dispatch(setLoadingVisible(visible))
  setTimeout(() => dispatch(setLoadingVisible(false)), LONGEST)
})
