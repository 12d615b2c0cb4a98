import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { lazyScreen } from '@/components/screens/lazyScreen'
import { Placeholder } from '@/components/screens/Placeholder'
import { Home } from '@/pages/home/Home'
import { useAppDispatch } from '@/store/rootStore'
import type { TabRoutes } from '@/types/routes'
import { ButtomNavigator } from './ButtomNavigator'
import { prepareTab } from './prepareTab'

const Bio = lazyScreen(() => import('@/pages/bio/tab/Bio').then(m => m.Bio))

const Tabs = createBottomTabNavigator<TabRoutes>()

export function AppTabNavigator() {
  const dispatch = useAppDispatch()

  return (
    <Tabs.Navigator
      screenOptions={{ headerShown: false }}
      tabBar={props => <ButtomNavigator {...props} onPress={tab => dispatch(prepareTab(tab))} />}
    >
      <Tabs.Screen name="Home" component={Home} />
      <Tabs.Screen name="BIO" component={Bio} />
      <Tabs.Screen name="Data" component={Placeholder} />
      <Tabs.Screen name="Product" component={Placeholder} />
      <Tabs.Screen name="Retailers" component={Placeholder} />
    </Tabs.Navigator>
  )
}
