import { type ImageStyle, StyleSheet } from 'react-native'
import { Icon, type IconProps } from '@/components/pictures/Icon'
import { useEditorPreview } from '@/components/screens/useEditorPreview'
import { DefaultButton, type PressProps } from './DefaultButton'

interface IconButtonProps extends IconProps, Pick<PressProps, 'ref' | 'onPress' | 'disabled' | 'testID'> {
  /** Names the icon for screen readers. */
  accessibilityLabel: string
  /** Buttons of the header bar stay on in the editor's preview. */
  from?: 'navigation'
}

/** An icon to press, with room for the finger around it. */
export function IconButton({
  ref,
  onPress,
  disabled,
  from,
  accessibilityLabel,
  testID,
  style,
  iconStyle,
  ...icon
}: IconButtonProps) {
  const inPreview = useEditorPreview()
  const { width, height } = StyleSheet.flatten(style) ?? {}
  return (
    <DefaultButton
      ref={ref}
      accessibilityLabel={accessibilityLabel}
      testID={testID}
      onPress={onPress}
      disabled={inPreview ? from !== 'navigation' : disabled}
      hitSlop={15}
      style={[styles.box, style]}
    >
      <Icon {...icon} iconStyle={[{ width, height } as ImageStyle, iconStyle]} />
    </DefaultButton>
  )
}

const styles = StyleSheet.create({
  box: { justifyContent: 'center', alignItems: 'center', backgroundColor: '#fff' },
})
