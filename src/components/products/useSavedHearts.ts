import { useEffect, useRef } from 'react'
import { showSavedHearts } from '@/actions/store/showSavedHearts'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { isSignedIn } from '@/store/userInfo'

/** A guest who signs in finds the products where she left them, with her hearts. */
export function useSavedHearts() {
  const dispatch = useAppDispatch()
  const isGuest = useAppSelector(state => !isSignedIn(state.userInfo.loginStatus))
  // Her record comes just before the heart that led to the sign-in is turned. Filled in earlier, it could be turned off.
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
