import { useCallback } from 'react'
import { setDebugInfo } from '@/actions/app/debug'
import { aimProducts } from '@/actions/product/aimProducts'
import { useVisit } from '@/components/screens/useVisit'
import { editedPost } from '@/store/post'
import { cleanProductItemChecked, MAX_SELECTED } from '@/store/product'
import { type AppDispatch, type RootState, useAppDispatch } from '@/store/rootStore'
import { resetListTrackMapAndPending } from '@/store/trackUtil'
import type { PickListName } from '@/utils/pickPops'

/** Each visit of a list reports its rows anew, and leaves nothing ticked behind. */
export function usePickVisit(list: PickListName) {
  const dispatch = useAppDispatch()
  useVisit(
    useCallback(() => {
      dispatch(resetListTrackMapAndPending())
      // A link may lead here past the editor.
      const endAim = dispatch(aimProducts('FOR_BIO'))
      return () => {
        endAim()
        dispatch(leaveNote(list))
        dispatch(cleanProductItemChecked())
        dispatch(resetListTrackMapAndPending())
      }
    }, [dispatch, list]),
  )
}

/** Tells the developers what decided whether products could be added, in the form that their tool reads. */
const leaveNote = (list: PickListName) => (dispatch: AppDispatch, getState: () => RootState) => {
  const { currentSearchPosition } = getState().editorPosition
  const { convertProductAddedCount, productListCheckedCount } = getState().product
  const onPost = editedPost(getState())?.products.length ?? 0
  const note = [
    { canAddCurrentSearchPosition: currentSearchPosition },
    ...(currentSearchPosition === 'ADD_PRODUCT_TO_POST'
      ? [
          { canAddToPostCurrentPostProductsCount: onPost },
          { canAddToPostCanAddCount: MAX_SELECTED - onPost },
          { canAddToPostMAX_SELECTED: MAX_SELECTED },
          { canAddToPostProductListCheckedCount: productListCheckedCount },
          { canAddToPostConvertProductAddedCount: convertProductAddedCount },
          { canAddToPostCurrentRouterName: list },
        ]
      : []),
  ]
  void dispatch(setDebugInfo({ key: 'SearchButton', infoArrStr: JSON.stringify(note) }))
}
