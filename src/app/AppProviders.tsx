import { hideAsync } from 'expo-splash-screen'
import { type ReactElement, useEffect, useState } from 'react'
import { Platform, StatusBar } from 'react-native'
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'
import { WINDOW } from '@/core/look/pt'
import { lightTheme, ThemeProvider } from '@/core/look/theme'
import { GestureRoot } from '@/platform/views/GestureRoot'
import { rootStore } from '@/store/rootStore'
import { AboveSystemButtons } from './AboveSystemButtons'
import { firstScreenReady } from './firstScreenReady'

/** Known from the start, so that the first screen need not wait to be measured. */
const WINDOW_METRICS = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, width: WINDOW.width, height: WINDOW.height },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
}

export function AppProviders({ children }: { children: ReactElement }) {
  return (
    <Provider store={rootStore}>
      <StartGate>
        <GestureRoot>
          <SafeAreaProvider initialMetrics={WINDOW_METRICS}>
            <AboveSystemButtons>
              <ThemeProvider theme={lightTheme}>{children}</ThemeProvider>
            </AboveSystemButtons>
          </SafeAreaProvider>
        </GestureRoot>
      </StartGate>
      <StatusBar barStyle="dark-content" />
    </Provider>
  )
}

/** Draws nothing until the first screen can be drawn as it will stay. */
function StartGate({ children }: { children: ReactElement }) {
  const [isReady, setReady] = useState(false)

  useEffect(() => {
    void firstScreenReady.then(() => {
      setReady(true)
      // An iPhone that has taken the app's window away draws the app anew later, under a new start picture.
      setTimeout(hideAsync, Platform.OS === 'android' ? 1500 : 0)
    })
  }, [])

  return isReady ? children : null
}
