import { AppNavigator } from './AppNavigator'
import { AppProviders } from './AppProviders'

export function App() {
  return (
    <AppProviders>
      <AppNavigator />
    </AppProviders>
  )
}
