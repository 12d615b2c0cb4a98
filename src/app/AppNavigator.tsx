import { DefaultTheme, NavigationContainer } from '@react-navigation/native'
import { enableScreens } from 'react-native-screens'
import { OverlayHost } from '@/components/overlays/OverlayHost'
import { SystemAlerts } from '@/components/overlays/SystemAlerts'
import { Toast } from '@/components/overlays/Toast'
import { COLORS } from '@/core/look/styles'
import { connectBackButton } from '@/platform/input/backButton'
import { firstScreenDrawn } from '@/store/saving/startWatch'
import { NewVersionModal } from './NewVersionModal'
import { navigation } from './navigation'
import { RootNavigator } from './RootNavigator'

// In browsers too: screens that are out of sight take no focus.
enableScreens()

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: COLORS.white } }

function start() {
  firstScreenDrawn()
  if (navigation.current) connectBackButton(navigation.current)
}

export function AppNavigator() {
  return (
    <NavigationContainer ref={navigation} theme={theme} documentTitle={{ formatter: () => 'KELPA' }} onReady={start}>
      <OverlayHost>
        <RootNavigator />
        <Toast />
        <NewVersionModal />
        <SystemAlerts />
      </OverlayHost>
    </NavigationContainer>
  )
}
