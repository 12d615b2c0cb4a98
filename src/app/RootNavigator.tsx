import { getFocusedRouteNameFromRoute } from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { StyleSheet } from 'react-native'
import { guardScreen } from '@/components/screens/guardScreen'
import type { AnyRouteEntry } from '@/components/screens/RouteEntry'
import { Visit } from '@/components/screens/Visit'
import { useReducedMotion } from '@/platform/system/accessSettings'
import { useAppSelector } from '@/store/rootStore'
import type { Routes, TabRoutes } from '@/types/routes'
import { AppTabNavigator } from './AppTabNavigator'
import { EditProductNav } from './header/EditProductNav'
import { renderNav, renderTabNav } from './header/renderNav'
import { RouteTracker } from './RouteTracker'
import { routes, tabs } from './routes'
import { ScreenWatch, StillScreens } from './StillScreens'
import { AT_ONCE, screenOptions } from './screenOptions'

const Stack = createStackNavigator<Routes>()

export function RootNavigator() {
  const gestureEnabled = useAppSelector(state => state.navigationoption.gestureEnabled)
  const isStill = useReducedMotion()

  return (
    <Stack.Navigator
      initialRouteName="TabNavigation"
      layout={({ state, children }) => (
        <StillScreens front={state.routes[state.index]?.key ?? ''}>
          <RouteTracker state={state} />
          {children}
        </StillScreens>
      )}
      screenLayout={({ children, route: { name, params } }) => (
        <>
          {name === 'TabNavigation' ? (
            guardScreen({ children })
          ) : (
            <Visit accountOnly={routes[name].accountOnly} continues={routes[name].continues || isForPage(params)}>
              {guardScreen({ children, showsWhileLoading: routes[name].showsWhileLoading })}
            </Visit>
          )}
          <ScreenWatch />
        </>
      )}
      screenOptions={{ cardStyle: styles.card, animation: 'default' }}
    >
      <Stack.Screen
        name="TabNavigation"
        component={AppTabNavigator}
        options={({ route }) => {
          const tab = (getFocusedRouteNameFromRoute(route) ?? 'Home') as keyof TabRoutes
          const { header } = tabs[tab]
          return {
            headerShown: header !== null,
            header: () => header && <EditProductNav key={tab} {...renderTabNav(header)} />,
          }
        }}
      />
      {(Object.entries(routes) as [keyof typeof routes, AnyRouteEntry][]).map(([name, entry]) => (
        <Stack.Screen
          key={name}
          name={name}
          component={entry.component}
          // A screen is on the stack once: opening it again brings it to the front. Only products may pile up.
          getId={name === 'ProductDetail' ? undefined : () => name}
          options={{
            ...(entry.options ?? {
              ...screenOptions(entry, gestureEnabled),
              header: () => <EditProductNav {...renderNav(entry.header ?? {})} />,
            }),
            ...(isStill && { transitionSpec: AT_ONCE }),
          }}
        />
      ))}
    </Stack.Navigator>
  )
}

/** Opened from the page's editor, to add a post or a product. */
const isForPage = (params?: object) =>
  params !== undefined && 'from' in params && (params.from === 'post' || params.from === 'product')

const styles = StyleSheet.create({
  // Without the fixed height a browser lets long screens grow instead of scrolling.
  card: { flex: 1 },
})
