import { type Ref, type RefObject, useCallback, useRef, useState } from 'react'
import type { TextInput } from 'react-native'
import { useVisit } from '@/components/screens/useVisit'
import { EyeToggle } from '@/pages/account/EyeToggle'
import { forgetPasswords, setConfirmPassword, setCurrentPassword, setNewPassword } from '@/store/account'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { AccountEditPage } from './AccountEditPage'
import { AccountField } from './AccountField'

/** Changes the password. */
export function ProfilePwd() {
  const dispatch = useAppDispatch()
  const account = useAppSelector(state => state.account)
  const newField = useRef<TextInput>(null)
  const confirmation = useRef<TextInput>(null)

  useVisit(
    useCallback(() => {
      dispatch(forgetPasswords())
      return () => void dispatch(forgetPasswords())
    }, [dispatch]),
  )

  return (
    <AccountEditPage>
      <PasswordField
        name="Current password"
        value={account.currentPassword}
        onChangeText={text => dispatch(setCurrentPassword(text))}
        error={account.currentPassError}
        isCurrent
        next={newField}
      />
      <PasswordField
        ref={newField}
        name="New password"
        value={account.newPassword}
        onChangeText={text => dispatch(setNewPassword(text))}
        error={account.newPassError}
        next={confirmation}
      />
      <PasswordField
        ref={confirmation}
        name="Confirm password"
        value={account.confirmPassword}
        onChangeText={text => dispatch(setConfirmPassword(text))}
        error={account.confirmPassError}
      />
    </AccountEditPage>
  )
}

interface PasswordFieldProps {
  ref?: Ref<TextInput>
  name: string
  value: string
  onChangeText: (text: string) => void
  error: string
  /** The one in force, which a password manager can fill in. */
  isCurrent?: boolean
  /** The field that the return key leads to. */
  next?: RefObject<TextInput | null>
}

function PasswordField({ name, isCurrent, next, ...field }: PasswordFieldProps) {
  const [isMasked, setIsMasked] = useState(true)
  return (
    <AccountField
      {...field}
      accessibilityLabel={name}
      placeholder={name}
      secureTextEntry={isMasked}
      returnKeyType={next ? 'next' : 'done'}
      submitBehavior={next ? 'submit' : 'blurAndSubmit'}
      onSubmitEditing={() => next?.current?.focus()}
      autoComplete={isCurrent ? 'current-password' : 'new-password'}
      textContentType={isCurrent ? 'password' : 'newPassword'}
      right={field.value !== '' && <EyeToggle isMasked={isMasked} onPress={() => setIsMasked(!isMasked)} />}
    />
  )
}
