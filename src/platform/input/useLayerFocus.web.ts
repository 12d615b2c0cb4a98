import { useLayoutEffect } from 'react'
import type { LayerFocus } from './useLayerFocus.types'

/** What had the focus whenever a layer opened, oldest first. */
let trail: HTMLElement[] = []

export function useLayerFocus({ layer, covered, hidden, takesFocus }: LayerFocus) {
  // first, since a layer that can't be reached can't take the focus either
  useLayoutEffect(() => {
    const view = layer.current as unknown as HTMLElement
    view.inert = covered
    view.style.visibility = hidden ? 'hidden' : 'visible'
    // a field that takes the focus while its sheet is still coming up must not scroll the layer
    view.style.overflow = 'clip'
  }, [layer, covered, hidden])

  useLayoutEffect(() => {
    if (!takesFocus) return
    const view = layer.current as unknown as HTMLElement
    const focused = document.activeElement
    trail = trail.filter(element => element.isConnected)
    if (focused instanceof HTMLElement) trail.push(focused)
    if (!view.contains(focused))
      (view.querySelector<HTMLElement>('[aria-modal]') ?? view).focus({ preventScroll: true })
    return () => void requestAnimationFrame(giveFocusBack)
  }, [layer, takesFocus])
}

/** To the last element that can still be reached, unless something else has taken the focus meanwhile. */
function giveFocusBack() {
  const focused = document.activeElement
  if (focused && focused !== document.body && !focused.closest('[inert]')) return
  while (trail.length > 0) {
    const element = trail.pop()
    if (element?.isConnected && !element.closest('[inert]')) return element.focus({ preventScroll: true })
  }
}
