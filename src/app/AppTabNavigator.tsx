import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { useCallback } from 'react'
import { guardScreen } from '@/components/screens/guardScreen'
import type { TabEntry } from '@/components/screens/RouteEntry'
import { useVisit } from '@/components/screens/useVisit'
import { Visit } from '@/components/screens/Visit'
import { useAppDispatch } from '@/store/rootStore'
import type { TabRoutes } from '@/types/routes'
import { ButtomNavigator } from './ButtomNavigator'
import { prepareTab } from './prepareTab'
import { tabs } from './routes'

const Tabs = createBottomTabNavigator<TabRoutes>()

export function AppTabNavigator() {
  return (
    <Tabs.Navigator
      screenLayout={({ children, route: { name, params } }) => {
        const screen = (
          <>
            <Preparation tab={name} params={params} />
            {guardScreen({ children })}
          </>
        )
        // Home stays as long as the app does.
        return name === 'Home' ? screen : <Visit accountOnly={tabs[name].accountOnly}>{screen}</Visit>
      }}
      screenOptions={{ headerShown: false }}
      tabBar={props => <ButtomNavigator {...props} />}
    >
      {(Object.entries(tabs) as [keyof TabRoutes, TabEntry][]).map(([name, { component }]) => (
        <Tabs.Screen key={name} name={name} component={component} />
      ))}
    </Tabs.Navigator>
  )
}

/** Drawn before the tab's page, so that what the page reads from the state is ready. */
function Preparation({ tab, params }: { tab: keyof TabRoutes; params: TabRoutes[keyof TabRoutes] }) {
  const dispatch = useAppDispatch()
  useVisit(useCallback(() => dispatch(prepareTab(tab, params)), [dispatch, tab, params]))
  return null
}
