import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect } from 'react'
import { productJump } from '@/actions/product/productJump'
import { reloadStore } from '@/actions/store/reloadStore'
import { setCurrentSearchPosition } from '@/store/editorPosition'
import { type AppDispatch, type RootState, useAppDispatch } from '@/store/rootStore'
import { resetListTrackMapAndPending } from '@/store/trackUtil'

/** What the store's tab does when it opens, comes back and is left. */
export function useStoreLife() {
  const dispatch = useAppDispatch()

  useEffect(() => {
    dispatch(resetListTrackMapAndPending())
    return () => void dispatch(resetListTrackMapAndPending())
  }, [dispatch])

  useFocusEffect(
    useCallback(() => {
      dispatch(setCurrentSearchPosition(null))
      dispatch(loadIfEmpty)
    }, [dispatch]),
  )
}

/** A press on the tab has begun to load it. Who comes another way finds it empty, and whoever comes back may find more. */
const loadIfEmpty = (dispatch: AppDispatch, getState: () => RootState) => {
  const { productList, productListDone, productListError, fetchingProductList } = getState().product
  if (fetchingProductList) return
  if (!productListDone && !productListError) dispatch(productJump())
  else if (!productList.data?.length) dispatch(reloadStore())
}
