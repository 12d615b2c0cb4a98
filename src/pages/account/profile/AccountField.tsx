import type { ReactNode, Ref } from 'react'
import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { FieldError } from '@/pages/account/FieldError'
import { fieldFrame } from '@/platform/input/fieldFocus'

interface AccountFieldProps extends TextInputProps {
  ref?: Ref<TextInput>
  accessibilityLabel: string
  /** Before and after the text. */
  left?: ReactNode
  right?: ReactNode
  error?: string
}

/** The text field of the screens that change one thing of the account. */
export function AccountField({ left, right, error, ...input }: AccountFieldProps) {
  return (
    <View style={styles.field}>
      <View {...fieldFrame} style={styles.box}>
        {left}
        <TextInput
          autoCapitalize="none"
          autoCorrect={false}
          placeholderTextColor={COLORS.gray14}
          underlineColorAndroid="transparent"
          {...input}
          style={styles.input}
        />
        {right}
      </View>
      <FieldError text={error} style={styles.error} />
    </View>
  )
}

const styles = StyleSheet.create({
  field: { width: pt(686), marginBottom: pt(24) },
  box: {
    height: pt(88),
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: pt(24),
    borderRadius: pt(8),
    backgroundColor: COLORS.white,
  },
  input: {
    ...FONTS.SFProText400,
    flex: 1,
    minWidth: 0,
    height: '100%',
    paddingLeft: 0,
    paddingRight: pt(24),
    paddingVertical: 0,
    fontSize: pt(28),
    color: COLORS.weightBlack,
  },
  error: { marginTop: pt(16), fontSize: pt(24), lineHeight: pt(32) },
})
