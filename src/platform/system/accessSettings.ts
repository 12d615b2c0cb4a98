import { useEffect, useState } from 'react'
import { AccessibilityInfo } from 'react-native'

function useSetting(read: () => Promise<boolean>, change: 'screenReaderChanged' | 'reduceMotionChanged') {
  const [isOn, setIsOn] = useState(false)
  useEffect(() => {
    void read().then(setIsOn)
    const subscription = AccessibilityInfo.addEventListener(change, setIsOn)
    return () => subscription.remove()
  }, [read, change])
  return isOn
}

export const useScreenReaderOn = () => useSetting(AccessibilityInfo.isScreenReaderEnabled, 'screenReaderChanged')
export const useReducedMotion = () => useSetting(AccessibilityInfo.isReduceMotionEnabled, 'reduceMotionChanged')
