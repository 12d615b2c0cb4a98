import { createContext, type ReactNode, useContext } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import type { SharedValue } from 'react-native-reanimated'

/** Whether the finger belongs to a piece of the sheet. */
export const FingerTaken = createContext<SharedValue<boolean> | undefined>(undefined)

/** Around a piece that is dragged itself, such as a slider or a crop box: the sheet that holds it stays where it is. */
export function OwnDrag({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  const isTaken = useContext(FingerTaken)
  const take = Gesture.Manual()
    .onTouchesDown(() => isTaken?.set(true))
    .onTouchesUp((_, finger) => finger.fail())
    .onFinalize(() => isTaken?.set(false))

  return (
    <GestureDetector gesture={take}>
      <View collapsable={false} style={style}>
        {children}
      </View>
    </GestureDetector>
  )
}
