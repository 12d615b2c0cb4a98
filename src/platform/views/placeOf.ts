import type { View } from 'react-native'

/** Where a view lies in the window now. */
export function placeOf(view: View) {
  let place = { x: 0, y: 0 }
  // answers at once
  view.measureInWindow((x, y) => {
    place = { x, y }
  })
  return place
}
