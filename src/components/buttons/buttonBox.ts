import { StyleSheet } from 'react-native'
import { pt } from '@/core/look/pt'
import { FONTS } from '@/core/look/styles'

// The look that the box buttons share. Order of the styles: base, size, colour, the caller's own.

export interface ButtonBoxProps {
  size?: 'small' | 'large'
  color?: 'black' | 'light'
}

export const buttonBox = StyleSheet.create({
  touchable: { justifyContent: 'center', alignItems: 'center' },
  base: { width: pt(702), height: pt(72), borderRadius: pt(8), backgroundColor: '#000' },
  light: { backgroundColor: '#fff', borderWidth: pt(2), borderColor: '#000' },
})

const titles = StyleSheet.create({
  black: { fontSize: pt(24), color: '#fff' },
  light: { fontSize: pt(24), color: '#000' },
})

export const boxLook = (color: ButtonBoxProps['color']) => color === 'light' && buttonBox.light
export const titleLook = (color: ButtonBoxProps['color']) => [FONTS.SFProText400, color && titles[color]]
