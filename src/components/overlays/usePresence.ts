import { useEffect, useState } from 'react'
import { useSharedValue, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'

/** Keeps a piece drawn until it has faded out; `progress` runs from 0 (gone) to 1 (there). */
export function usePresence(visible: boolean, duration: number) {
  const progress = useSharedValue(0)
  const [present, setPresent] = useState(visible)
  if (visible && !present) setPresent(true)

  useEffect(() => {
    progress.set(
      withTiming(visible ? 1 : 0, { duration }, finished => {
        if (finished && !visible) scheduleOnRN(setPresent, false)
      }),
    )
  }, [visible, duration, progress])

  return { present, progress }
}
