import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, Text, type TextStyle, type ViewStyle } from 'react-native'
import { Flex } from '@/components/Flex'
import { useEditorPreview } from '@/components/screens/useEditorPreview'
import { pt } from '@/core/look/pt'
import { FONTS } from '@/core/look/styles'
import { buttonBox } from './buttonBox'
import { DefaultButton, type PressProps } from './DefaultButton'

interface InputButtonProps extends PressProps {
  title?: string
  numberOfLines?: number
  textStyle?: StyleProp<TextStyle>
  /** Takes the place of everything else in the box. */
  placeholder?: string
  placeholderStyle?: StyleProp<TextStyle>
  /** Drawn before the children and the title. */
  container?: ReactNode
  children?: ReactNode
  style?: StyleProp<ViewStyle>
}

/** Looks like a text field and opens an editor. */
export function InputButton({
  title,
  numberOfLines,
  textStyle,
  placeholder,
  placeholderStyle,
  container,
  children,
  style,
  disabled,
  ...press
}: InputButtonProps) {
  const inPreview = useEditorPreview()
  return (
    <DefaultButton {...press} disabled={disabled || inPreview} style={buttonBox.touchable}>
      <Flex style={[styles.box, style]}>
        {placeholder ? (
          <Text numberOfLines={numberOfLines} style={[FONTS.SFProText400, placeholderStyle]}>
            {placeholder}
          </Text>
        ) : (
          <>
            {container}
            {children}
            <Text numberOfLines={numberOfLines} style={[FONTS.SFProText400, textStyle]}>
              {title}
            </Text>
          </>
        )}
      </Flex>
    </DefaultButton>
  )
}

const styles = StyleSheet.create({
  box: { width: pt(702), backgroundColor: '#f2f2f2' },
})
