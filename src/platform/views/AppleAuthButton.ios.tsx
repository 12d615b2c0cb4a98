import {
  AppleAuthenticationButton,
  AppleAuthenticationButtonStyle,
  AppleAuthenticationButtonType,
  AppleAuthenticationCredentialState,
  AppleAuthenticationScope,
  getCredentialStateAsync,
  signInAsync,
} from 'expo-apple-authentication'
import type { AppleAuthButtonProps } from './AppleAuthButton.types'

export function AppleAuthButton({ callBack, ...look }: AppleAuthButtonProps) {
  const signIn = async () => {
    try {
      const { user, authorizationCode } = await signInAsync({
        requestedScopes: [AppleAuthenticationScope.EMAIL, AppleAuthenticationScope.FULL_NAME],
      })
      const state = await getCredentialStateAsync(user)
      if (authorizationCode && state === AppleAuthenticationCredentialState.AUTHORIZED) callBack({ authorizationCode })
    } catch {
      // closed, or refused by Apple
    }
  }

  return (
    <AppleAuthenticationButton
      {...look}
      buttonType={AppleAuthenticationButtonType.CONTINUE}
      buttonStyle={AppleAuthenticationButtonStyle.BLACK}
      onPress={signIn}
    />
  )
}
