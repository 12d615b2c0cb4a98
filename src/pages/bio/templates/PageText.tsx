import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'
import { InputButton } from '@/components/InputButton'
import { useEditorPreview } from '@/components/useEditorPreview'
import { remChangePt } from '@/core/remChangePt'
import { COLORS, FONTS } from '@/core/styles'
import type { TemplateNode } from '@/types/template'

interface PageTextProps {
  node?: TemplateNode
  onPress: () => void
  /** Size and place; colour and typeface are the node's. */
  textStyle: StyleProp<TextStyle>
  style?: StyleProp<ViewStyle>
  /** In place of the node's own. */
  placeholder?: string
}

/** One text of the page. While it is empty, the editor shows what belongs there and visitors see nothing. */
export function PageText({ node, onPress, textStyle, style, placeholder = node?.props?.placeholder }: PageTextProps) {
  const inPreview = useEditorPreview()
  const text: string = node?.props?.title ?? ''
  return (
    <InputButton
      title={text}
      textStyle={[textStyle, remChangePt(node?.style)]}
      placeholder={text || inPreview ? '' : placeholder}
      placeholderStyle={[textStyle, styles.placeholder]}
      onPress={onPress}
      style={[styles.box, style]}
    />
  )
}

const styles = StyleSheet.create({
  box: { backgroundColor: 'transparent' },
  placeholder: { color: COLORS.gary4, ...FONTS.SFProText400 },
})
