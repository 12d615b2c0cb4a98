import { ActivityIndicator, type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native'
import { COLORS } from '@/core/look/styles'
import { titleLook } from './buttonBox'
import { TitleButton, type TitleButtonProps } from './TitleButton'

interface TextButtonProps extends TitleButtonProps {
  title?: string
  textStyle?: StyleProp<TextStyle>
  /** What a press has begun, such as "Saving": until that is done, a wheel turns in the title's place. */
  busyWith?: string | false
}

/** One of the two is needed: without them the title is black on black. */
type TitleLook = { color: 'black' | 'light' } | { textStyle: StyleProp<TextStyle> }

/** A box with a one-line title. */
export function TextButton({ title, textStyle, busyWith, ...button }: TextButtonProps & TitleLook) {
  const look = [styles.title, titleLook(button.color), textStyle]
  return (
    <TitleButton
      {...button}
      {...(busyWith && { accessibilityLabel: busyWith, disabled: true })}
      titles={
        busyWith ? (
          <ActivityIndicator color={StyleSheet.flatten(look).color} />
        ) : (
          <Text numberOfLines={1} style={look}>
            {title}
          </Text>
        )
      }
    />
  )
}

const styles = StyleSheet.create({
  title: { color: COLORS.weightBlack },
})
