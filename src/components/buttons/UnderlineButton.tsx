import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native'
import { Flex } from '@/components/Flex'
import { FONTS } from '@/core/look/styles'
import { buttonBox } from './buttonBox'
import { DefaultButton, type PressProps } from './DefaultButton'

interface UnderlineButtonProps extends PressProps {
  title?: string
  textStyle?: StyleProp<TextStyle>
  style?: StyleProp<ViewStyle>
}

/** A text link: its line has the title's colour. */
export function UnderlineButton({ title, textStyle, style, ...press }: UnderlineButtonProps) {
  const borderColor = StyleSheet.flatten(textStyle)?.color ?? 'black'
  return (
    <DefaultButton {...press} hitSlop={{ left: 15, right: 15, top: 10, bottom: 10 }} style={buttonBox.touchable}>
      <Flex style={[styles.column, style]}>
        <Text style={[FONTS.SFProText400, textStyle]}>{title}</Text>
        <View style={[styles.line, { borderColor }]} />
      </Flex>
    </DefaultButton>
  )
}

const styles = StyleSheet.create({
  column: { flexDirection: 'column' },
  line: { alignSelf: 'stretch', borderBottomWidth: 1 },
})
