import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { NavigationContainer } from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { registerRootComponent } from 'expo'
import { Text } from 'react-native'

const Stack = createStackNavigator()
const Tabs = createBottomTabNavigator()

/** The least that an app of the same libraries can be: the floor for its start. */
function EmptyApp() {
  return (
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="TabNavigation" component={EmptyTabs} />
      </Stack.Navigator>
    </NavigationContainer>
  )
}

function EmptyTabs() {
  return (
    <Tabs.Navigator>
      {['Home', 'BIO', 'Data', 'Product', 'Retailers'].map(name => (
        <Tabs.Screen key={name} name={name} component={EmptyScreen} />
      ))}
    </Tabs.Navigator>
  )
}

const EmptyScreen = () => <Text>Empty</Text>

registerRootComponent(EmptyApp)
