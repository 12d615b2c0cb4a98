import { useEffect } from 'react'
import { useInSight } from '@/components/overlays/Overlay'
import { useSpokenWait } from '@/platform/screenReader/spokenWait'
import { setGestureEnabled } from '@/store/navigationoption'
import { useAppDispatch } from '@/store/rootStore'

/**
 * For what stands in a screen's place while that loads. Switches the stack's swipe back off for a moment: leaving while
 * a page opens would break its start.
 */
export function useWait(milliseconds: number) {
  const dispatch = useAppDispatch()
  useSpokenWait(useInSight())

  useEffect(() => {
    const resume = () => dispatch(setGestureEnabled(true))
    dispatch(setGestureEnabled(false))
    setTimeout(resume, milliseconds)
    return () => void resume()
  }, [dispatch, milliseconds])
}
