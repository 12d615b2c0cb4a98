import type { RefObject } from 'react'
import type { View } from 'react-native'

export function onTouchElsewhere(view: RefObject<View | null>, callback: () => void) {
  const compare = ({ target }: PointerEvent) => {
    if (!(view.current as unknown as HTMLElement | null)?.contains(target as Node)) callback()
  }
  document.addEventListener('pointerdown', compare, true)
  return () => document.removeEventListener('pointerdown', compare, true)
}
