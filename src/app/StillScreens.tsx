import { useNavigation } from '@react-navigation/native'
import { createContext, type ReactNode, useCallback, useContext, useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useCoverAtChange } from '@/core/lastTap'
import { heldKeys } from '@/platform/input/heldKeys'
import type { RootNavigation } from '@/types/routes'

/** By then a screen looks at rest, though its last pixels take longer. */
const LONGEST_SLIDE = 500

const SlideEnd = createContext(() => {})

interface StillScreensProps {
  /** The key of the screen in front. */
  front: string
  children: ReactNode
}

/** Takes no presses while a screen slides in or out: the second of two quick taps would meet the next screen. */
export function StillScreens({ front, children }: StillScreensProps) {
  const [atRest, setAtRest] = useState(front)
  const latest = useRef(front)
  const endSlide = useCallback(() => setAtRest(latest.current), [])
  const isSliding = atRest !== front

  useCoverAtChange(front)
  useEffect(() => {
    latest.current = front
    const timer = setTimeout(endSlide, LONGEST_SLIDE)
    return () => clearTimeout(timer)
  }, [front, endSlide])

  return (
    <View style={styles.screens} {...(isSliding && heldKeys)}>
      <SlideEnd.Provider value={endSlide}>{children}</SlideEnd.Provider>
      {isSliding && <View style={StyleSheet.absoluteFill} />}
    </View>
  )
}

/** Stands in each screen and tells when its slide is over. */
export function SlideWatch() {
  const navigation = useNavigation<RootNavigation>()
  const endSlide = useContext(SlideEnd)
  useEffect(() => navigation.addListener('transitionEnd', endSlide), [navigation, endSlide])
  return null
}

const styles = StyleSheet.create({
  screens: { flex: 1 },
})
