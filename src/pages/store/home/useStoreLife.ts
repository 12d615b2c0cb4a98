import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect } from 'react'
import { loadStore } from '@/actions/product/loadStore'
import { setCurrentSearchPosition } from '@/store/editorPosition'
import { useAppDispatch } from '@/store/rootStore'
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
      dispatch(loadStore)
    }, [dispatch]),
  )
}
