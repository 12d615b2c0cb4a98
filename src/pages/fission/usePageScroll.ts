import { type RefObject, useCallback, useRef, useState } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'
import { SIZES } from '@/core/look/styles'

interface ScrolledList {
  scrollToOffset: (place: { offset: number; animated: boolean }) => void
}

/** Tells the screen how far one of its pages has scrolled, and when the way back to the top is long. */
export function usePageScroll(onPageScroll?: (offset: number) => void, far = SIZES.height) {
  const list = useRef<ScrolledList>(null)
  const [isFar, setFar] = useState(false)

  const onScroll = useCallback(
    ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>, handle: RefObject<ScrolledList | null>) => {
      const offset = nativeEvent.contentOffset.y
      list.current = handle.current
      setFar(offset > far)
      onPageScroll?.(offset)
    },
    [onPageScroll, far],
  )

  return { isFar, onScroll, toTop: () => list.current?.scrollToOffset({ offset: 0, animated: true }) }
}
