import { type ReactElement, useEffect, useState } from 'react'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'
import { lightTheme, ThemeProvider } from '@/core/theme'
import { loadFonts } from '@/platform/fonts'
import { persistor, rootStore } from '@/store/rootStore'

export function AppProviders({ children }: { children: ReactElement }) {
  return (
    <Provider store={rootStore}>
      <RestoreGate>
        <GestureHandlerRootView>
          <SafeAreaProvider>
            <ThemeProvider theme={lightTheme}>{children}</ThemeProvider>
          </SafeAreaProvider>
        </GestureHandlerRootView>
      </RestoreGate>
    </Provider>
  )
}

/** Draws nothing until the state that the device kept is back in the store. */
function RestoreGate({ children }: { children: ReactElement }) {
  const [restored, setRestored] = useState(false)

  useEffect(() => {
    void Promise.all([persistor.restored, loadFonts().catch(() => {})]).then(() => setRestored(true))
  }, [])

  return restored ? children : null
}
