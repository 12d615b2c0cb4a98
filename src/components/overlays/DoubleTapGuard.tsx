import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { DOUBLE_TAP } from '@/utils/doubleTap'

/** How far a finger may stray between its two taps. */
const REACH = 40

interface DoubleTapGuardProps {
  /** Where the first tap was; without it the whole screen is guarded. */
  tap?: { x: number; y: number }
}

/** Lies over what has just come up: the rest of the double tap that brought it must not press anything there. */
export function DoubleTapGuard({ tap }: DoubleTapGuardProps) {
  const [isOver, setIsOver] = useState(false)

  useEffect(() => {
    const timer = setTimeout(() => setIsOver(true), DOUBLE_TAP)
    return () => clearTimeout(timer)
  }, [])

  if (isOver) return null
  return <View style={tap ? [styles.spot, { left: tap.x - REACH, top: tap.y - REACH }] : StyleSheet.absoluteFill} />
}

const styles = StyleSheet.create({
  spot: { position: 'absolute', width: 2 * REACH, height: 2 * REACH },
})
