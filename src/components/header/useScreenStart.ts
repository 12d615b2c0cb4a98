import { NavigationRouteContext } from '@react-navigation/native'
import { useCallback, useContext, useRef } from 'react'
import type { View } from 'react-native'
import { beginAnew } from '@/platform/screenReader/readerPlace'

/** By the keys of their screens: a header is drawn beside its screen, not in it. */
const starts = new Map<string, View>()

export const startOf = (screen: string) => starts.get(screen)

/** Returns the `ref` of what a phone's screen reader begins with on a screen: its title, or what stands in its place. */
export function useScreenStart({ isTitle = false } = {}) {
  const { key: screen = '' } = useContext(NavigationRouteContext) ?? {}
  const drawn = useRef<View>(null)
  return useCallback(
    // It returns no clean-up: browsers' views would drop that, and the screen would stay in memory for good.
    (view: View | null) => {
      if (!view && starts.get(screen) === drawn.current) starts.delete(screen)
      drawn.current = view
      if (!view) return
      if (isTitle || !starts.has(screen)) starts.set(screen, view)
      beginAnew()
    },
    [screen, isTitle],
  )
}
