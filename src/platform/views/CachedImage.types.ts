import type { ImageStyle, StyleProp } from 'react-native'
import type { Picture, PicturePriority } from '@/types/picture'

export type Fit = 'contain' | 'cover' | 'fill' | 'none'

/** The picture's natural size. */
export interface PictureSize {
  width: number
  height: number
}

export interface CachedImageProps {
  source: Picture
  /** A picture whose fit depends on its size stays unseen until it is there. */
  fit: Fit | ((size: PictureSize) => Fit)
  priority: PicturePriority
  style?: StyleProp<ImageStyle>
  /** It is looked at more closely than it is drawn, and keeps all its pixels. */
  isZoomed?: boolean
  accessibilityLabel?: string
  onLoad?: (size: PictureSize) => void
  /** It can't be shown. */
  onError?: () => void
}
