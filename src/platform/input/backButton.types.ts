import type { NavigationContainerRef } from '@react-navigation/native'

export type BackButton = (navigation: NavigationContainerRef<ReactNavigation.RootParamList>) => void
