/*
 * Hands Android's back press to the given function until the returned one is called.
 */
import { BackHandler } from 'react-native'
import type { ConnectBackButton, OnBack } from './backButton.types'

/** A phone's own leaves screens already. */
export const connectBackButton: ConnectBackButton = () => {}

export const onBack: OnBack = closeTop => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    closeTop()
    // Marks the press as handled, so React Native's default doesn't follow.
    return true
  })
  return () => subscription.remove()
}
