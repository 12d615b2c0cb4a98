import { setCurrentProductEditPosition, setCurrentSearchPosition } from '@/store/editorPosition'
import type { AppDispatch, RootState } from '@/store/rootStore'

/**
 * Sets which list a search by picture ends in, by the place where it began; without one the last aim stays.
 * What is found for the store has nothing to do with the post that was edited last.
 */
export const aimSearch =
  (from = '') =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    const origin = from === 'homePage' ? 'HOME' : getState().camera.visualSearchFrom
    if (!origin) return
    dispatch(setCurrentProductEditPosition(origin === 'POST' ? 'FOR_BIO' : 'FOR_KELPA_STORE'))
    if (origin !== 'POST') dispatch(setCurrentSearchPosition(null))
  }
