import type { Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

export interface CameraHandle {
  /** Takes a photo as it is seen, without light, and gives its file's address. */
  takePhoto: () => Promise<string>
}

/** What the wide-angle camera sees, from the moment it is drawn until it goes; black where there is none. */
export interface CameraViewProps {
  ref?: Ref<CameraHandle>
  position: 'back' | 'front'
  /** From now on it can take photos. */
  onReady: () => void
  style?: StyleProp<ViewStyle>
}

export const PHOTO_QUALITY = 0.9
