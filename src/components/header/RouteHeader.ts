import type { StyleProp, TextStyle } from 'react-native'
import type { Load } from '@/components/screens/useLoaded'
import type { TrackEvent } from '@/types/tracking'

/** A tab's header as its route names it. Pieces with code of their own come with the screen. */
export interface TabHeader {
  title?: string
  /** The large capitals of the store and its like. */
  display?: boolean
  titleStyle?: StyleProp<TextStyle>
  left?: Load
  middle?: Load
  /** `null` leaves its room to the middle. */
  right?: Load | null
}

export interface RouteHeader extends TabHeader {
  /** The control that leads back: an arrow on the left, unless told otherwise. */
  leave?: 'back' | 'close' | 'closeRight' | 'cancelRight'
  /** Reported when that control is pressed. */
  leaveEvent?: TrackEvent
}
