import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { useCallback, useEffect, useRef } from 'react'
import { loadStore } from '@/actions/product/loadStore'
import { setCurrentSearchPosition } from '@/store/editorPosition'
import { rootStore, useAppDispatch } from '@/store/rootStore'
import { resetListTrackMapAndPending } from '@/store/trackUtil'

/** What the store's tab does when it opens, comes back and is left. */
export function useStoreLife() {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  /** Since the tab was left for another one. Its code may come after what a press on it has loaded. */
  const isNewVisit = useRef(!rootStore.getState().kelpaStore.floorListDone)

  useEffect(() => {
    dispatch(resetListTrackMapAndPending())
    return () => void dispatch(resetListTrackMapAndPending())
  }, [dispatch])

  useFocusEffect(
    useCallback(() => {
      dispatch(setCurrentSearchPosition(null))
      dispatch(loadStore({ isNewVisit: isNewVisit.current }))
      isNewVisit.current = false
      return () => {
        const { routes = [], index = 0 } = navigation.getState() ?? {}
        isNewVisit.current = routes[index]?.name !== 'Product'
      }
    }, [dispatch, navigation]),
  )
}
