import { setCurrentProductEditPosition, setCurrentSearchPosition } from '@/store/editorPosition'
import type { AppDispatch, RootState } from '@/store/rootStore'

/**
 * Sets which list a search by picture ends in, by the place where it began, else by the page that is being edited.
 * What is found for the store has nothing to do with the post that was edited last.
 */
export const aimSearch =
  (from = '') =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    const { camera, editorPosition } = getState()
    const origin = from === 'homePage' ? 'HOME' : camera.visualSearchFrom
    const isForBio = origin ? origin === 'POST' : editorPosition.currentProductEditPosition === 'FOR_BIO'
    dispatch(setCurrentProductEditPosition(isForBio ? 'FOR_BIO' : 'FOR_KELPA_STORE'))
    if (!isForBio) dispatch(setCurrentSearchPosition('ADD_PRODUCT_TO_MASONRY'))
  }
