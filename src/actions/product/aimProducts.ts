import { type PRODUCT_EDIT_POSITION, setCurrentProductEditPosition } from '@/store/editorPosition'
import type { AppDispatch, RootState } from '@/store/rootStore'

/** Says what products are looked for on a screen. Returns what ends this: the screen below goes on with its own aim. */
export const aimProducts =
  (aim: keyof typeof PRODUCT_EDIT_POSITION) => (dispatch: AppDispatch, getState: () => RootState) => {
    const current = () => getState().editorPosition.currentProductEditPosition
    const before = current()
    dispatch(setCurrentProductEditPosition(aim))
    return () => {
      // The tab that has come to the front instead has set its own.
      if (current() === aim) dispatch(setCurrentProductEditPosition(before))
    }
  }
