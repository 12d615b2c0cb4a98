import { CommonActions } from '@react-navigation/native'
import type { Navigation, TabRoutes } from '@/types/routes'

/** Leaves all screens above the tabs and shows one of the tabs. */
export function openTab(navigation: Pick<Navigation, 'dispatch'>, tab: keyof TabRoutes) {
  navigation.dispatch(CommonActions.navigate('TabNavigation', { screen: tab }, { pop: true }))
}
