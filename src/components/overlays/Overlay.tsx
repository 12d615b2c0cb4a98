import { NavigationContext, NavigationRouteContext } from '@react-navigation/native'
import { type ReactNode, useContext, useId, useLayoutEffect } from 'react'
import { useInFront } from '@/components/screens/useInFront'
import { type Layer, OverlayContext } from './OverlayHost'

interface OverlayProps {
  level?: Layer['level']
  /** Takes touches, keyboard and screen readers away from everything below; comes to the front whenever it turns on. */
  modal?: boolean
  onBack?: () => void
  children: ReactNode
}

/** Draws its children above all screens, while the screen that holds it is in front. */
export function Overlay({ level = 'screen', modal = false, onBack, children }: OverlayProps) {
  const put = useContext(OverlayContext)
  const id = useId()
  const isInFront = useInFront()
  const navigation = useContext(NavigationContext)
  const route = useContext(NavigationRouteContext)

  useLayoutEffect(() => {
    put?.(id, {
      level,
      onBack,
      modal,
      hidden: !isInFront,
      // the host lies outside of the screen: its content still has to know where it belongs
      content: (
        <NavigationContext.Provider value={navigation}>
          <NavigationRouteContext.Provider value={route}>{children}</NavigationRouteContext.Provider>
        </NavigationContext.Provider>
      ),
    })
  })

  useLayoutEffect(() => () => put?.(id, undefined), [id, put])

  return put ? null : children
}
