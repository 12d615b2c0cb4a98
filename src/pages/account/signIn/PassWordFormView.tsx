import { type Ref, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { pt } from '@/core/look/pt'
import { ERROR_CONFIRM_PASS, ERROR_PASS5, PLACEHOLDER_CONFIRM_PASS, PLACEHOLDER_PASS } from '@/utils/accountTexts'
import { checkPsw } from './accountChecks'
import { FormItem, type FormItemHandle } from './FormItem'
import { PasswordRules } from './PasswordRules'
import { useSettled } from './useSettled'

interface PassWordFormViewProps {
  /** Of the first field. */
  ref?: Ref<FormItemHandle>
  /** Gets the password while it is a good one and both fields hold it, else nothing. */
  onChange: (password: string) => void
  onSubmit: () => void
}

/** A new password, typed twice. */
export function PassWordFormView({ ref, onChange, onSubmit }: PassWordFormViewProps) {
  const confirmation = useRef<FormItemHandle>(null)
  const [password, setPassword] = useState('')
  const [confirmPassword, setConfirmPassword] = useState('')
  const [wasFocused, setWasFocused] = useState(false)
  const judged = useSettled(password)

  const report = (first: string, second: string) => onChange(checkPsw(first).success && first === second ? first : '')

  const confirm = (text: string) => {
    if (!text) return { success: false, des: ERROR_PASS5 }
    // While the password is being changed, nobody needs to hear that the two differ.
    const isFine = text === password || password !== judged
    return { success: isFine, des: ERROR_CONFIRM_PASS }
  }

  return (
    <>
      <FormItem
        ref={ref}
        value={password}
        onChangeText={text => {
          setPassword(text)
          report(text, confirmPassword)
        }}
        onFocus={() => setWasFocused(true)}
        placeholder={PLACEHOLDER_PASS}
        isPassWord
        isdefaultStyle
        autoComplete="new-password"
        textContentType="newPassword"
        passwordRules="minlength: 8; required: lower; required: upper; required: digit;"
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => confirmation.current?.focus()}
        style={wasFocused && styles.aboveRules}
      />
      {wasFocused && <PasswordRules password={judged} />}
      <FormItem
        ref={confirmation}
        value={confirmPassword}
        onChangeText={text => {
          setConfirmPassword(text)
          report(password, text)
        }}
        placeholder={PLACEHOLDER_CONFIRM_PASS}
        validationRules={confirm}
        isPassWord
        isdefaultStyle
        autoComplete="new-password"
        textContentType="newPassword"
        returnKeyType="done"
        onSubmitEditing={onSubmit}
      />
    </>
  )
}

const styles = StyleSheet.create({
  aboveRules: { marginBottom: pt(12) },
})
