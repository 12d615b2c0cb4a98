import { setCurrentProductEditPosition } from '@/store/editorPosition'
import type { AppDispatch, RootState } from '@/store/rootStore'

/** What is converted in a shop gives a link, whatever products are picked for behind it. Returns what ends this. */
export const serveShop = (dispatch: AppDispatch, getState: () => RootState) => {
  const before = getState().editorPosition.currentProductEditPosition
  dispatch(setCurrentProductEditPosition('FOR_REATILERS_SHOW'))
  return () => void dispatch(setCurrentProductEditPosition(before))
}
