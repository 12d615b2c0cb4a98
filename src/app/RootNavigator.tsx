import { createStackNavigator } from '@react-navigation/stack'
import { Placeholder } from '@/components/Placeholder'
import type { RouteEntry } from '@/components/RouteEntry'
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
import type { Routes } from '@/types/routes'
import { AppTabNavigator } from './AppTabNavigator'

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
  return (
    <Stack.Navigator initialRouteName="TabNavigation">
      <Stack.Screen name="TabNavigation" component={AppTabNavigator} options={{ headerShown: false }} />
      {routes.map(route => (
        <Stack.Screen key={route.name} {...route} />
      ))}
    </Stack.Navigator>
  )
}
