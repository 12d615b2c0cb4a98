import { memo } from 'react'
import type { ImageStyle, StyleProp } from 'react-native'
import { CachedImage } from '@/platform/views/CachedImage'
import type { CachedImageProps } from '@/platform/views/CachedImage.types'
import { type RememberedFit, setImageDictionaries } from '@/store/imageSlice'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import type { Picture, PicturePriority } from '@/types/picture'

export type { Picture }

interface ImageProps {
  source?: Picture
  style?: StyleProp<ImageStyle>
  resizeMode?: CachedImageProps['fit']
  /** Product pictures: a moderate portrait fills its frame, others are shown whole, the same way in every list. */
  resizeProductImage?: boolean
  priority?: PicturePriority
  /** Names a picture that tells something; without it screen readers pass over. */
  accessibilityLabel?: string
}

/** A cached picture. */
export const Image = memo(function Image({ resizeMode = 'contain', resizeProductImage, ...picture }: ImageProps) {
  if (resizeProductImage) return <ProductImage fit={resizeMode} {...picture} />
  return <CachedImage source={{}} priority="normal" {...picture} fit={resizeMode} />
})

type ProductImageProps = Omit<ImageProps, 'resizeMode' | 'resizeProductImage'> & { fit: CachedImageProps['fit'] }

function ProductImage({ source = {}, style, fit, priority = 'normal', accessibilityLabel }: ProductImageProps) {
  const dispatch = useAppDispatch()
  // Copies of one picture in other sizes share one entry.
  const key = (typeof source === 'object' && source.uri?.split('?sp=')[0]) || undefined
  const remembered = useAppSelector(state => (key ? state.imageSlice.imageDictionaries[key] : undefined))
  const undecided = key !== undefined && !remembered

  return (
    <CachedImage
      source={source}
      style={[style, undecided && { opacity: 0 }]}
      fit={remembered ?? fit}
      priority={priority}
      accessibilityLabel={accessibilityLabel}
      onLoad={
        undecided ? size => dispatch(setImageDictionaries({ source: key, resizeMode: imageload(size) })) : undefined
      }
    />
  )
}

/** Fills the frame with a moderate portrait; wide and very tall pictures are shown whole. */
export function imageload({ width, height }: { width: number; height: number }): RememberedFit {
  const ratio = width / height
  return ratio >= 0.65 && ratio < 0.8 ? 'cover' : 'contain'
}
