import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react'
import { type AccessibilityRole, type StyleProp, TouchableOpacity, type View, type ViewStyle } from 'react-native'
import { usePressCover } from '@/core/lastTap'
import { spaceKey } from '@/platform/input/spaceKey'
import { TAB_ROLE } from '@/platform/screenReader/spoken'
import { HitArea } from '@/platform/views/HitArea'
import type { HitAreaProps } from '@/platform/views/HitArea.types'

export interface PressProps {
  ref?: Ref<View>
  onPress?: () => void
  disabled?: boolean
  /** Opacity while pressed. */
  activeOpacity?: number
  /** Widens the touch area beyond the button. */
  hitSlop?: HitAreaProps['reach']
  /** What screen readers say; buttons that show their title have no need of it. */
  accessibilityLabel?: string
  accessibilityRole?: AccessibilityRole
  'aria-selected'?: boolean
  'aria-checked'?: boolean
  'aria-expanded'?: boolean
  testID?: string
}

interface DefaultButtonProps extends PressProps {
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** A plain touchable around its children, and what every other button is pressed by. */
export function DefaultButton({
  ref,
  onPress,
  hitSlop,
  accessibilityRole = 'button',
  children,
  ...touchable
}: DefaultButtonProps) {
  const view = useRef<View>(null)
  useImperativeHandle(ref, () => view.current as View, [])
  const coverPress = usePressCover(view)
  return (
    <TouchableOpacity
      ref={view}
      {...spaceKey}
      {...touchable}
      accessibilityRole={accessibilityRole === 'tab' ? TAB_ROLE : accessibilityRole}
      hitSlop={hitSlop}
      onPress={() => {
        coverPress()
        onPress?.()
      }}
    >
      {hitSlop !== undefined && <HitArea reach={hitSlop} />}
      {children}
    </TouchableOpacity>
  )
}
