import type { ReactElement } from 'react'
import type { RouteName } from '@/types/routes'

/** What a header shows. The items read the state they need themselves, so that only they are drawn again. */
export interface NavBarConfig {
  left?: ReactElement
  middle?: ReactElement
  /** `null` leaves its room to the middle; without any item the title stays centred. */
  right?: ReactElement | null
}

export type HeaderTable = Partial<Record<RouteName, NavBarConfig>>
