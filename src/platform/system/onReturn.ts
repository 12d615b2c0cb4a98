import { AppState } from 'react-native'

/** Calls back whenever the app comes to the front again, with when it was left. Returns how to end that. */
export function onReturn(callback: (leftAt: number) => void) {
  let leftAt: number | undefined
  const watch = AppState.addEventListener('change', status => {
    // iPhones tell of two steps on the way out: the first one counts.
    if (status !== 'active') leftAt ??= Date.now()
    else {
      if (leftAt) callback(leftAt)
      leftAt = undefined
    }
  })
  return () => watch.remove()
}
