import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { Flex } from '@/components/Flex'
import { Icon, type IconProps } from '@/components/pictures/Icon'
import { pt } from '@/core/look/pt'
import { type ButtonBoxProps, boxLook, buttonBox } from './buttonBox'
import { DefaultButton, type PressProps } from './DefaultButton'

interface ImageButtonProps extends ButtonBoxProps, PressProps {
  source?: IconProps['source']
  /** Of the box. */
  style?: StyleProp<ViewStyle>
  iconStyle?: IconProps['iconStyle']
  /** Of the touchable around the box. */
  btnStyle?: StyleProp<ViewStyle>
  /** Names the picture for screen readers. */
  accessibilityLabel: string
  children?: ReactNode
}

/** A box with a picture, followed by the children. */
export function ImageButton({
  source,
  size,
  color,
  style,
  iconStyle,
  btnStyle,
  activeOpacity = 0,
  children,
  ...press
}: ImageButtonProps) {
  return (
    <DefaultButton {...press} activeOpacity={activeOpacity} style={[buttonBox.touchable, btnStyle]}>
      <Flex style={[buttonBox.base, styles.box, size === 'small' && styles.small, boxLook(color), style]}>
        <Icon
          type="image"
          source={source}
          style={[styles.icon, iconStyle]}
          color={color === 'light' ? '#000' : '#fff'}
        />
        {children}
      </Flex>
    </DefaultButton>
  )
}

const styles = StyleSheet.create({
  box: { height: pt(80) },
  small: { width: pt(332) },
  icon: { width: pt(32), height: pt(32), backgroundColor: 'transparent' },
})
