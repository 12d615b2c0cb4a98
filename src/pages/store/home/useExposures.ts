import { useCallback, useEffect, useRef } from 'react'
import { setListTrackMap } from '@/actions/tracking/trackList'
import { useAppDispatch } from '@/store/rootStore'
import type { ListExposureItem } from '@/types/tracking'

/** Milliseconds. */
const REST = 300

/** Reports what has come into view once the list rests: the state has no part in its frames. */
export function useExposures() {
  const dispatch = useAppDispatch()
  /** By what was in view. */
  const seen = useRef(new Map<string, () => ListExposureItem[]>())
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)

  const report = useCallback(() => {
    const data = [...seen.current.values()].flatMap(read => read())
    seen.current.clear()
    if (data.length) dispatch(setListTrackMap({ path: 'Product', data }))
  }, [dispatch])
  useEffect(() => report, [report])

  return useCallback(
    (view: string, read: () => ListExposureItem[]) => {
      seen.current.set(view, read)
      clearTimeout(timer.current)
      timer.current = setTimeout(report, REST)
    },
    [report],
  )
}
