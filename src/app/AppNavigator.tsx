import { NavigationContainer } from '@react-navigation/native'
import { RootNavigator } from './RootNavigator'

export function AppNavigator() {
  return (
    <NavigationContainer documentTitle={{ formatter: () => 'KELPA' }}>
      <RootNavigator />
    </NavigationContainer>
  )
}
