import type { Ref } from 'react'
import { LPLACEHOLDER_EMAIL, PLACEHOLDER_EMAIL } from '@/utils/accountTexts'
import { checkEmail } from './accountChecks'
import { FormItem, type FormItemHandle } from './FormItem'

interface EmailFieldProps {
  ref: Ref<FormItemHandle>
  value: string
  onChangeText: (text: string) => void
  onSubmit: () => void
}

/** An address to which a mail will go. */
export function EmailField({ onSubmit, ...field }: EmailFieldProps) {
  return (
    <FormItem
      {...field}
      placeholder={PLACEHOLDER_EMAIL}
      longplaceholder={LPLACEHOLDER_EMAIL}
      validationRules={checkEmail}
      isdefaultStyle
      autoComplete="email"
      textContentType="emailAddress"
      keyboardType="email-address"
      returnKeyType="send"
      onSubmitEditing={onSubmit}
    />
  )
}
