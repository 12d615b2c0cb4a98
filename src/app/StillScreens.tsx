import { useNavigation, useRoute } from '@react-navigation/native'
import { createContext, type ReactNode, useCallback, useContext, useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { startOf } from '@/components/header/useScreenStart'
import { unseenCover } from '@/components/overlays/unseenCover'
import { useInFront } from '@/components/screens/useInFront'
import { useCoverAtChange } from '@/core/lastTap'
import { heldKeys } from '@/platform/input/heldKeys'
import { useReaderPlace } from '@/platform/screenReader/readerPlace'
import type { RootNavigation } from '@/types/routes'
import { navigation } from './navigation'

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
    // without `collapsable` an iPhone would leave this view out, and the gesture with it
    <View collapsable={false} style={styles.screens} onAccessibilityEscape={goBack} {...(isSliding && heldKeys)}>
      <SlideEnd.Provider value={endSlide}>{children}</SlideEnd.Provider>
      {isSliding && <View style={[StyleSheet.absoluteFill, unseenCover]} />}
    </View>
  )
}

function goBack() {
  if (navigation.canGoBack()) navigation.goBack()
}

/** Home draws its header in its tab; those of the other tabs belong to the stack. */
const startOfTab = () => startOf(navigation.getCurrentRoute()?.key ?? '')

/** Stands in each screen: tells when its slide is over, and where in it a phone's screen reader goes on. */
export function ScreenWatch() {
  const navigation = useNavigation<RootNavigation>()
  const endSlide = useContext(SlideEnd)
  useEffect(() => navigation.addListener('transitionEnd', endSlide), [navigation, endSlide])

  const { key } = useRoute()
  useReaderPlace({ isInFront: useInFront(), start: () => startOf(key) ?? startOfTab() })
  return null
}

const styles = StyleSheet.create({
  screens: { flex: 1 },
})
