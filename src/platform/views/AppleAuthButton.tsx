import type { AppleAuthButtonProps } from './AppleAuthButton.types'

/** Only iOS signs in with Apple. */
export function AppleAuthButton(_: AppleAuthButtonProps) {
  return null
}
