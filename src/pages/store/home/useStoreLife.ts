import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { useCallback, useEffect, useRef } from 'react'
import { loadStore } from '@/actions/product/loadStore'
import { storeVisit } from '@/actions/product/productJump'
import { showSavedHearts } from '@/actions/store/showSavedHearts'
import { setCurrentSearchPosition } from '@/store/editorPosition'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { resetListTrackMapAndPending } from '@/store/trackUtil'
import { isSignedIn } from '@/store/userInfo'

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
        if (routes[index]?.name !== 'Product') leftAt.current = Date.now()
      }
    }, [dispatch, navigation]),
  )
}

/** A guest who signs in finds the store where she left it, with her hearts. */
function useSavedHearts() {
  const dispatch = useAppDispatch()
  const isGuest = useAppSelector(state => !isSignedIn(state.userInfo.loginStatus))
  // It comes just before the heart that led to the sign-in is set, which must find the lists as they were.
  const account = useAppSelector(state => state.userInfo.userInfoData.data?.id)
  const wasGuest = useRef(false)

  useEffect(() => {
    if (isGuest) wasGuest.current = true
    else if (account && wasGuest.current) {
      wasGuest.current = false
      void dispatch(showSavedHearts())
    }
  }, [isGuest, account, dispatch])
}
