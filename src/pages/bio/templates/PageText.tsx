import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'
import { InputButton } from '@/components/buttons/InputButton'
import { useEditorPreview } from '@/components/screens/useEditorPreview'
import { remChangePt } from '@/core/look/remChangePt'
import { FONTS } from '@/core/look/styles'
import type { TemplateNode } from '@/types/template'

interface PageTextProps {
  node?: TemplateNode
  onPress: () => void
  /** Size and place; colour and typeface are the node's. */
  textStyle: StyleProp<TextStyle>
  style?: StyleProp<ViewStyle>
  /** In place of the node's own. */
  placeholder?: string
  placeholderColor: string
}

/** One text of the page. While it is empty, the editor shows what belongs there and visitors see nothing. */
export function PageText({
  node,
  onPress,
  textStyle,
  style,
  placeholder = node?.props?.placeholder,
  placeholderColor,
}: PageTextProps) {
  const inPreview = useEditorPreview()
  const text: string = node?.props?.title ?? ''
  return (
    <InputButton
      title={text}
      textStyle={[styles.text, textStyle, remChangePt(node?.style)]}
      placeholder={text || inPreview ? '' : placeholder}
      placeholderStyle={[styles.text, textStyle, FONTS.SFProText400, { color: placeholderColor }]}
      onPress={onPress}
      style={[styles.box, style]}
    />
  )
}

const styles = StyleSheet.create({
  box: { backgroundColor: 'transparent' },
  text: { width: '100%' },
})
