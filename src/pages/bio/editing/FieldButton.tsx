import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'
import { CInput } from '@/components/fields/CInput'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'

type FieldButtonProps = Pick<
  ComponentProps<typeof CInput>,
  | 'title'
  | 'value'
  | 'placeholder'
  | 'placeholderStyle'
  | 'valueTextColor'
  | 'numberOfLines'
  | 'errTips'
  | 'style'
  | 'onPress'
> & { disabled?: boolean }

/** Shows a text of the page. A press leads to the field where it is written. */
export const FieldButton = ({ disabled, numberOfLines = 1, style, ...field }: FieldButtonProps) => (
  <CInput {...field} isExpandable editable={!disabled} numberOfLines={numberOfLines} style={[styles.box, style]} />
)

const styles = StyleSheet.create({
  box: { width: pt(632), borderWidth: 0, paddingRight: pt(28), backgroundColor: COLORS.gary2 },
})
