import type { HeaderTable, NavBarConfig } from '@/components/header/NavBarConfig'
import type { RouteName, TabRoutes } from '@/types/routes'
import { accountHeaders } from './accountHeaders'
import { bioHeaders } from './bioHeaders'
import { storeHeaders } from './storeHeaders'
import { tabHeaders } from './tabHeaders'

const headers: HeaderTable = { ...bioHeaders, ...storeHeaders, ...accountHeaders }

/** The header of a screen; one that isn't listed has an empty bar. */
export const renderNav = (route: RouteName): NavBarConfig => headers[route] ?? {}

export const renderTabNav = (tab: keyof TabRoutes): NavBarConfig => tabHeaders[tab] ?? {}
