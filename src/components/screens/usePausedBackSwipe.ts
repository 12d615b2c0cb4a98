import { useEffect } from 'react'
import { setGestureEnabled } from '@/store/navigationoption'
import { useAppDispatch } from '@/store/rootStore'

/** Switches the stack's swipe back off for a moment: leaving while a page opens would break its start. */
export function usePausedBackSwipe(milliseconds: number) {
  const dispatch = useAppDispatch()

  useEffect(() => {
    const resume = () => dispatch(setGestureEnabled(true))
    dispatch(setGestureEnabled(false))
    setTimeout(resume, milliseconds)
    return () => void resume()
  }, [dispatch, milliseconds])
}
