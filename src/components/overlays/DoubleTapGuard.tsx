import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'

/** Within it a second tap belongs to the first one. */
const DOUBLE_TAP = 300

/** Lies over what has just come up: the rest of the double tap that brought it must not press anything there. */
export function DoubleTapGuard() {
  const [isOver, setIsOver] = useState(false)

  useEffect(() => {
    const timer = setTimeout(() => setIsOver(true), DOUBLE_TAP)
    return () => clearTimeout(timer)
  }, [])

  return isOver ? null : <View style={StyleSheet.absoluteFill} />
}
