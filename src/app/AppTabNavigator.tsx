import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { lazyScreen } from '@/components/lazyScreen'
import { Placeholder } from '@/components/Placeholder'
import type { TabRoutes } from '@/types/routes'
import { ButtomNavigator } from './ButtomNavigator'

const Bio = lazyScreen(() => import('@/pages/bio/tab/Bio').then(m => m.Bio))

const Tabs = createBottomTabNavigator<TabRoutes>()

export function AppTabNavigator() {
  return (
    <Tabs.Navigator screenOptions={{ headerShown: false }} tabBar={props => <ButtomNavigator {...props} />}>
      <Tabs.Screen name="Home" component={Placeholder} />
      <Tabs.Screen name="BIO" component={Bio} />
      <Tabs.Screen name="Data" component={Placeholder} />
      <Tabs.Screen name="Product" component={Placeholder} />
      <Tabs.Screen name="Retailers" component={Placeholder} />
    </Tabs.Navigator>
  )
}
