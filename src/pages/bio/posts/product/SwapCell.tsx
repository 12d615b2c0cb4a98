import type { ReactNode } from 'react'
import { View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import { type SharedValue, useSharedValue } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { rowKeys } from '@/platform/input/rowKeys'

export type Point = { x: number; y: number }

const HOLD = 400

interface SwapCellProps {
  label: string
  side: number
  isLocked: boolean
  /** Its copy follows the finger. */
  isLifted: boolean
  /** Where that copy is. */
  place: SharedValue<Point>
  onLift: () => void
  /** `home` is where the cell lies in the window. */
  onDrop: (finger: Point, home: Point) => void
  /** The system has taken the finger away. */
  onCancel: () => void
  onMove: (by: -1 | 1) => void
  onRemove: () => void
  children: ReactNode
}

export function SwapCell({
  label,
  side,
  isLocked,
  isLifted,
  place,
  onLift,
  onDrop,
  onCancel,
  onMove,
  onRemove,
  children,
}: SwapCellProps) {
  const home = useSharedValue<Point>({ x: 0, y: 0 })
  const drag = Gesture.Pan()
    .enabled(!isLocked)
    .activateAfterLongPress(HOLD)
    .onStart(({ absoluteX, absoluteY, x, y }) => {
      home.set({ x: absoluteX - x, y: absoluteY - y })
      place.set(home.get())
      scheduleOnRN(onLift)
    })
    .onUpdate(({ translationX, translationY }) =>
      place.set({ x: home.get().x + translationX, y: home.get().y + translationY }),
    )
    .onEnd(({ absoluteX, absoluteY }, isDropped) => {
      if (isDropped) scheduleOnRN(onDrop, { x: absoluteX, y: absoluteY }, home.get())
      else scheduleOnRN(onCancel)
    })

  const keys = isLocked ? {} : { ...rowKeys(onMove), onFocus: undefined }
  const actions = { 'Move up': () => onMove(-1), 'Move down': () => onMove(1), Delete: onRemove }
  return (
    <GestureDetector gesture={drag}>
      <View
        collapsable={false}
        {...keys}
        accessible
        aria-label={label}
        accessibilityActions={isLocked ? [] : Object.keys(actions).map(name => ({ name, label: name }))}
        onAccessibilityAction={({ nativeEvent }) => actions[nativeEvent.actionName as keyof typeof actions]()}
        style={{ width: side, height: side, opacity: isLifted ? 0 : 1 }}
      >
        {children}
      </View>
    </GestureDetector>
  )
}
