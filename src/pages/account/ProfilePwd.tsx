import { useEffect, useState } from 'react'
import { Toast } from '@/components/Toast'
import { forgetPasswords, setConfirmPassword, setCurrentPassword, setNewPassword } from '@/store/account'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { AccountEditPage } from './AccountEditPage'
import { AccountField } from './AccountField'
import { EyeToggle } from './EyeToggle'

/** Changes the password. */
export function ProfilePwd() {
  const dispatch = useAppDispatch()
  const account = useAppSelector(state => state.account)

  useEffect(() => {
    dispatch(forgetPasswords())
    return () => void dispatch(forgetPasswords())
  }, [dispatch])

  return (
    <AccountEditPage>
      <PasswordField
        name="Current password"
        value={account.currentPassword}
        onChangeText={text => dispatch(setCurrentPassword(text))}
        error={account.currentPassError}
        isCurrent
      />
      <PasswordField
        name="New password"
        value={account.newPassword}
        onChangeText={text => dispatch(setNewPassword(text))}
        error={account.newPassError}
      />
      <PasswordField
        name="Confirm password"
        value={account.confirmPassword}
        onChangeText={text => dispatch(setConfirmPassword(text))}
        error={account.confirmPassError}
      />
      <Toast />
    </AccountEditPage>
  )
}

interface PasswordFieldProps {
  name: string
  value: string
  onChangeText: (text: string) => void
  error: string
  /** The one in force, which a password manager can fill in. */
  isCurrent?: boolean
}

function PasswordField({ name, isCurrent, ...field }: PasswordFieldProps) {
  const [isMasked, setIsMasked] = useState(true)
  return (
    <AccountField
      {...field}
      accessibilityLabel={name}
      placeholder={name}
      secureTextEntry={isMasked}
      autoComplete={isCurrent ? 'current-password' : 'new-password'}
      textContentType={isCurrent ? 'password' : 'newPassword'}
      right={field.value !== '' && <EyeToggle isMasked={isMasked} onPress={() => setIsMasked(!isMasked)} />}
    />
  )
}
