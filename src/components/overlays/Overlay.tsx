import { NavigationContext, NavigationRouteContext } from '@react-navigation/native'
import { createContext, type ReactNode, useContext, useEffect, useEffectEvent, useId, useLayoutEffect } from 'react'
import { useInFront } from '@/components/screens/useInFront'
import { type Layer, OverlayContext } from './OverlayHost'

interface OverlayProps {
  level?: Layer['level']
  /** Takes touches, keyboard and screen readers away from everything below; comes to the front whenever it turns on. */
  modal?: boolean
  /** Keeps what the layer holds, but draws nothing and follows no change until it opens again. */
  closed?: boolean
  onBack?: () => void
  children: ReactNode
}

/** Whether the layer that holds a piece is open; true for what lies in no layer. */
const HolderOpen = createContext(true)

/** Whether a layer can be seen: its screen is in front, and the sheet that may hold it is open. */
export function useInSight() {
  const isInFront = useInFront()
  return useContext(HolderOpen) && isInFront
}

/** Draws its children above all screens, while the screen that holds it is in front. */
export function Overlay({ level = 'screen', modal = false, closed = false, onBack, children }: OverlayProps) {
  const put = useContext(OverlayContext)
  const id = useId()
  const isInSight = useInSight()
  const isHolderOpen = useContext(HolderOpen)
  const navigation = useContext(NavigationContext)
  const route = useContext(NavigationRouteContext)

  useLayoutEffect(() => {
    put?.(id, {
      level,
      onBack,
      modal,
      closed,
      hidden: !isInSight,
      // the host lies outside of the screen: its content still has to know where it belongs
      content: (
        <NavigationContext.Provider value={navigation}>
          <NavigationRouteContext.Provider value={route}>
            <HolderOpen.Provider value={modal}>{children}</HolderOpen.Provider>
          </NavigationRouteContext.Provider>
        </NavigationContext.Provider>
      ),
    })
  })

  useLayoutEffect(() => () => put?.(id, undefined), [id, put])

  const closeWithHolder = useEffectEvent(() => {
    if (modal) onBack?.()
  })
  useEffect(() => {
    if (!isHolderOpen) closeWithHolder()
  }, [isHolderOpen])

  return put ? null : children
}
