import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { useCallback, useEffect, useRef } from 'react'
import { loadStore } from '@/actions/product/loadStore'
import { stopSearchingProducts } from '@/actions/product/product'
import { storeVisit } from '@/actions/product/productJump'
import { useSavedHearts } from '@/components/products/useSavedHearts'
import { setCurrentSearchPosition } from '@/store/editorPosition'
import { useAppDispatch } from '@/store/rootStore'
import { resetListTrackMapAndPending } from '@/store/trackUtil'

/** What the store's tab does when it opens, comes back and is left. */
export function useStoreLife() {
  const dispatch = useAppDispatch()
  useSavedHearts()
  const navigation = useNavigation()
  /** When the tab was left for another one. What opens it has often prepared it since, and all may be there already. */
  const leftAt = useRef(1)

  useEffect(() => {
    dispatch(resetListTrackMapAndPending())
    return () => void dispatch(resetListTrackMapAndPending())
  }, [dispatch])

  useFocusEffect(
    useCallback(() => {
      dispatch(setCurrentSearchPosition(null))
      dispatch(loadStore({ isNewVisit: storeVisit.preparedAt < leftAt.current }))
      return () => {
        const { routes = [], index = 0 } = navigation.getState() ?? {}
        if (routes[index]?.name === 'Product') return
        leftAt.current = Date.now()
        stopSearchingProducts()
      }
    }, [dispatch, navigation]),
  )
}
