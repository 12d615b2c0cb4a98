import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { guardScreen } from '@/components/screens/guardScreen'
import type { TabEntry } from '@/components/screens/RouteEntry'
import { Visit } from '@/components/screens/Visit'
import { useAppDispatch } from '@/store/rootStore'
import type { TabRoutes } from '@/types/routes'
import { ButtomNavigator } from './ButtomNavigator'
import { prepareTab } from './prepareTab'
import { tabs } from './routes'

const Tabs = createBottomTabNavigator<TabRoutes>()

export function AppTabNavigator() {
  const dispatch = useAppDispatch()

  return (
    <Tabs.Navigator
      // Home stays as long as the app does.
      screenLayout={({ children, route: { name } }) =>
        name === 'Home' ? (
          guardScreen({ children })
        ) : (
          <Visit accountOnly={tabs[name].accountOnly}>{guardScreen({ children })}</Visit>
        )
      }
      screenOptions={{ headerShown: false }}
      tabBar={props => <ButtomNavigator {...props} onPress={tab => dispatch(prepareTab(tab))} />}
    >
      {(Object.entries(tabs) as [keyof TabRoutes, TabEntry][]).map(([name, { component }]) => (
        <Tabs.Screen key={name} name={name} component={component} />
      ))}
    </Tabs.Navigator>
  )
}
