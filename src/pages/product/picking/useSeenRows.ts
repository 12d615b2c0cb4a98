import { useCallback, useEffect, useRef } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'
import { useAppDispatch } from '@/store/rootStore'
import type { PickListName } from '@/utils/pickPops'
import { trackShownRows } from './pickEvents'

/** How long a row has to stand wholly on the screen. Nothing counts before the first scroll. */
const SEEN_AFTER = 3000

/** Reports the rows that the creator looks at. Returns what the list's scrolling tells. */
export function useSeenRows(list: PickListName, heightOf: (index: number) => number) {
  const dispatch = useAppDispatch()
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])

  return useCallback(
    ({ nativeEvent: { contentOffset, layoutMeasurement } }: NativeSyntheticEvent<NativeScrollEvent>) => {
      clearTimeout(timer.current)
      timer.current = setTimeout(
        () => dispatch(trackShownRows(list, contentOffset.y, contentOffset.y + layoutMeasurement.height, heightOf)),
        SEEN_AFTER,
      )
    },
    [dispatch, list, heightOf],
  )
}
