import { DefaultTheme, NavigationContainer } from '@react-navigation/native'
import { useRef } from 'react'
import { enableScreens } from 'react-native-screens'
import { OverlayHost } from '@/components/overlays/OverlayHost'
import { SystemAlerts } from '@/components/overlays/SystemAlerts'
import { Toast } from '@/components/overlays/Toast'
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
        <Toast />
        <NewVersionModal />
        <SystemAlerts />
      </OverlayHost>
    </NavigationContainer>
  )
}
