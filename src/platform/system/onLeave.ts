import { AppState } from 'react-native'

/** Calls back when the app leaves the foreground. */
export function onLeave(callback: () => void) {
  AppState.addEventListener('change', status => {
    if (status !== 'active') callback()
  })
}
