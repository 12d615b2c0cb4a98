import { useContext } from 'react'
import { type StyleProp, StyleSheet, Text, type TextStyle, type ViewStyle } from 'react-native'
import { Flex } from '@/components/Flex'
import { Icon, type IconProps } from '@/components/pictures/Icon'
import { pt } from '@/core/look/pt'
import { ThemeContext } from '@/core/look/theme'
import { type ButtonBoxProps, boxLook, buttonBox, titleLook } from './buttonBox'
import { DefaultButton, type PressProps } from './DefaultButton'

interface ImageTextButtonProps extends ButtonBoxProps, PressProps {
  title?: string
  source?: IconProps['source']
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  iconStyle?: IconProps['iconStyle']
  iconPosition?: 'left' | 'right'
}

/** A box with a picture beside its title. */
export function ImageTextButton({
  title,
  source,
  size,
  color,
  style,
  textStyle,
  iconStyle,
  iconPosition = 'left',
  ...press
}: ImageTextButtonProps) {
  const { theme } = useContext(ThemeContext)
  const icon = (
    <Icon type="image" source={source} style={[styles.icon, iconStyle]} color={color === 'light' ? '#000' : '#fff'} />
  )
  return (
    <DefaultButton {...press} style={buttonBox.touchable}>
      <Flex style={[buttonBox.base, styles.box, size === 'small' && styles.small, boxLook(color), style]}>
        {iconPosition === 'left' && icon}
        <Text style={[{ color: theme.colors.gray200 }, theme.fonts.h5, titleLook(color), textStyle]}>{title}</Text>
        {iconPosition === 'right' && icon}
      </Flex>
    </DefaultButton>
  )
}

const styles = StyleSheet.create({
  box: { width: pt(686), height: pt(80), gap: pt(8) },
  small: { width: pt(332) },
  icon: { width: pt(32), height: pt(32) },
})
