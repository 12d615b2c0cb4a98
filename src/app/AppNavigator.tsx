import { DefaultTheme, NavigationContainer } from '@react-navigation/native'
import WifiOff from 'lucide-react-native/icons/wifi-off'
import { useRef } from 'react'
import { StyleSheet } from 'react-native'
import { enableScreens } from 'react-native-screens'
import { OverlayHost } from '@/components/overlays/OverlayHost'
import { SystemAlerts } from '@/components/overlays/SystemAlerts'
import { SystemToast } from '@/components/overlays/SystemToast'
import { Toast } from '@/components/overlays/Toast'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'
import { connectBackButton } from '@/platform/input/backButton'
import { useAppDispatch } from '@/store/rootStore'
import { setCurrentRouter, setPrevRoute } from '@/store/router'
import { firstScreenDrawn } from '@/store/saving/startWatch'
import { NewVersionModal } from './NewVersionModal'
import { navigation } from './navigation'
import { RootNavigator } from './RootNavigator'

// In browsers too: screens that are out of sight take no focus.
enableScreens()

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: COLORS.white } }

export function AppNavigator() {
  const dispatch = useAppDispatch()
  const currentRoute = useRef('')

  const readRoute = () => navigation.getCurrentRoute()?.name ?? ''

  const start = () => {
    firstScreenDrawn()
    currentRoute.current = readRoute()
    dispatch(setCurrentRouter(currentRoute.current))
    if (navigation.current) connectBackButton(navigation.current)
  }

  const followRoute = () => {
    dispatch(setPrevRoute(currentRoute.current))
    currentRoute.current = readRoute()
    dispatch(setCurrentRouter(currentRoute.current))
  }

  return (
    <NavigationContainer
      ref={navigation}
      theme={theme}
      documentTitle={{ formatter: () => 'KELPA' }}
      onReady={start}
      onStateChange={followRoute}
    >
      <OverlayHost>
        <RootNavigator />
        <Toast id="App" source={WifiOff} style={styles.belowMiddle} />
        <NewVersionModal />
        <SystemAlerts />
        <SystemToast />
      </OverlayHost>
    </NavigationContainer>
  )
}

const styles = StyleSheet.create({
  // In the middle a screen may say by itself that there is no connection.
  belowMiddle: { top: pt(400) },
})
