import { memo } from 'react'
import type { ImageStyle, StyleProp } from 'react-native'
import { CachedImage } from '@/platform/views/CachedImage'
import type { Fit, PictureSize } from '@/platform/views/CachedImage.types'
import { type RememberedFit, setImageDictionaries } from '@/store/imageSlice'
import { rootStore } from '@/store/rootStore'
import type { Picture, PicturePriority } from '@/types/picture'

export type { Picture }

interface ImageProps {
  source?: Picture
  style?: StyleProp<ImageStyle>
  resizeMode?: Fit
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

type ProductImageProps = Omit<ImageProps, 'resizeMode' | 'resizeProductImage'> & { fit: Fit }

function ProductImage({ source = {}, fit, priority = 'normal', ...picture }: ProductImageProps) {
  // Copies of one picture in other sizes share one entry.
  const key = (typeof source === 'object' && source.uri?.split('?sp=')[0]) || undefined
  const chosen = key ? (rememberedFit(key) ?? ((size: PictureSize) => chooseFit(key, size))) : fit
  return <CachedImage key={key} {...picture} source={source} fit={chosen} priority={priority} />
}

/** Chosen since the last pause. A list's pictures come in dozens while it scrolls: the store hears of them after that. */
const chosenFits = new Map<string, RememberedFit>()
const PAUSE = 1000
let pause: ReturnType<typeof setTimeout> | undefined

const rememberedFit = (key: string) => chosenFits.get(key) ?? rootStore.getState().imageSlice.imageDictionaries[key]

function chooseFit(key: string, size: PictureSize) {
  const fit = rememberedFit(key) ?? imageload(size)
  chosenFits.set(key, fit)
  clearTimeout(pause)
  pause = setTimeout(remember, PAUSE)
  return fit
}

function remember() {
  for (const [source, resizeMode] of chosenFits) rootStore.dispatch(setImageDictionaries({ source, resizeMode }))
  chosenFits.clear()
}

/** Fills the frame with a moderate portrait; wide and very tall pictures are shown whole. */
export function imageload({ width, height }: PictureSize): RememberedFit {
  const ratio = width / height
  return ratio >= 0.65 && ratio < 0.8 ? 'cover' : 'contain'
}
