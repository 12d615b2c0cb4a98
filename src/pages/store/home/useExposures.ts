import { useCallback, useRef } from 'react'
import { setListTrackMap } from '@/actions/tracking/trackList'
import { useAppDispatch } from '@/store/rootStore'
import type { ListExposureItem } from '@/types/tracking'
import { whenIdle } from '@/utils/whenIdle'

/** Reports what has come into view, between the frames; `place` tells whether anything has changed. */
export function useExposures() {
  const dispatch = useAppDispatch()
  const lastPlace = useRef('')
  return useCallback(
    (place: string, seen: () => ListExposureItem[]) => {
      if (place === lastPlace.current) return
      lastPlace.current = place
      whenIdle(() => dispatch(setListTrackMap({ path: 'Product', data: seen() })))
    },
    [dispatch],
  )
}
