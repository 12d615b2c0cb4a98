import type { View } from 'react-native'

/** A view's own `measureInWindow` answers later in a browser. */
export function placeOf(view: View) {
  const { left, top } = (view as unknown as HTMLElement).getBoundingClientRect()
  return { x: left, y: top }
}
