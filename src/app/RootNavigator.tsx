import { getFocusedRouteNameFromRoute } from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { StyleSheet } from 'react-native'
import { Placeholder } from '@/components/screens/Placeholder'
import type { RouteEntry } from '@/components/screens/RouteEntry'
import { authRoutes, profileRoutes } from '@/pages/account/routes'
import { bioRouteList } from '@/pages/bio/routes'
import { dataRouteList } from '@/pages/data/routes'
import { demoRouteList } from '@/pages/demo/routes'
import { earningsRoutes } from '@/pages/earnings/routes'
import { fissionRouteList } from '@/pages/fission/routes'
import { bootcampRoutes } from '@/pages/home/routes'
import { retailerRouteList } from '@/pages/retailers/routes'
import { productPagesRoutes } from '@/pages/store/routes'
import { visualSearchRoutes } from '@/pages/visualsearch/routes'
import { useAppSelector } from '@/store/rootStore'
import type { Routes, TabRoutes } from '@/types/routes'
import { AppTabNavigator } from './AppTabNavigator'
import { EditProductNav } from './header/EditProductNav'
import { renderNav, renderTabNav } from './header/renderNav'
import { screenOptions } from './screenOptions'

const routes: RouteEntry[] = [
  { name: 'LaunchScreen', component: Placeholder },
  ...bioRouteList,
  ...profileRoutes,
  ...earningsRoutes,
  ...retailerRouteList,
  ...authRoutes,
  ...productPagesRoutes,
  ...visualSearchRoutes,
  ...bootcampRoutes,
  ...fissionRouteList,
  ...dataRouteList,
  ...demoRouteList,
]

const Stack = createStackNavigator<Routes>()

export function RootNavigator() {
  const gestureEnabled = useAppSelector(state => state.navigationoption.gestureEnabled)

  return (
    <Stack.Navigator initialRouteName="TabNavigation" screenOptions={{ cardStyle: styles.card, animation: 'default' }}>
      <Stack.Screen
        name="TabNavigation"
        component={AppTabNavigator}
        options={({ route }) => {
          const tab = (getFocusedRouteNameFromRoute(route) ?? 'Home') as keyof TabRoutes
          return { headerShown: tab !== 'Home', header: () => <EditProductNav {...renderTabNav(tab)} /> }
        }}
      />
      {routes.map(({ name, component, options }) => (
        <Stack.Screen
          key={name}
          name={name}
          component={component}
          options={
            options ?? {
              ...screenOptions(name, gestureEnabled),
              header: () => <EditProductNav {...renderNav(name)} />,
            }
          }
        />
      ))}
    </Stack.Navigator>
  )
}

const styles = StyleSheet.create({
  // Without the fixed height a browser lets long screens grow instead of scrolling.
  card: { flex: 1 },
})
