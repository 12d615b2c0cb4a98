import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native'
import { COLORS } from '@/core/look/styles'
import { titleLook } from './buttonBox'
import { TitleButton, type TitleButtonProps } from './TitleButton'

interface TextButtonProps extends TitleButtonProps {
  title?: string
  textStyle?: StyleProp<TextStyle>
}

/** One of the two is needed: without them the title is black on black. */
type TitleLook = { color: 'black' | 'light' } | { textStyle: StyleProp<TextStyle> }

/** A box with a one-line title. */
export function TextButton({ title, textStyle, ...button }: TextButtonProps & TitleLook) {
  return (
    <TitleButton
      {...button}
      titles={
        <Text numberOfLines={1} style={[styles.title, titleLook(button.color), textStyle]}>
          {title}
        </Text>
      }
    />
  )
}

const styles = StyleSheet.create({
  title: { color: COLORS.weightBlack },
})
