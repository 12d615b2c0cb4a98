import { CommonActions } from '@react-navigation/native'
import type { Navigation, TabRoutes } from '@/types/routes'

/** Leaves all screens above the tabs and shows one of the tabs. */
export function openTab(navigation: Pick<Navigation, 'dispatch'>, screen: keyof TabRoutes, params?: object) {
  navigation.dispatch(CommonActions.navigate('TabNavigation', { screen, params }, { pop: true }))
}
