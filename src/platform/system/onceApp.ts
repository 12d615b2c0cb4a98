import { AppState, type AppStateStatus } from 'react-native'

/** Calls back as soon as the app stands where `fits` wants it: in front, or at least in sight. */
export function onceApp(fits: (status: AppStateStatus) => boolean, callback: () => void) {
  if (fits(AppState.currentState)) return callback()
  const watch = AppState.addEventListener('change', status => {
    if (!fits(status)) return
    watch.remove()
    callback()
  })
}
