import type { ImageStyle, StyleProp } from 'react-native'
import type { Picture, PicturePriority } from '@/types/picture'

export interface CachedImageProps {
  source: Picture
  fit: 'contain' | 'cover' | 'fill' | 'none'
  priority: PicturePriority
  style?: StyleProp<ImageStyle>
  accessibilityLabel?: string
  /** Gets the picture's natural size. */
  onLoad?: (size: { width: number; height: number }) => void
}
