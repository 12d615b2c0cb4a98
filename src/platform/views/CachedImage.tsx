import { Image } from 'expo-image'
import type { CachedImageProps } from './CachedImage.types'

export function CachedImage({ source, fit, onLoad, ...image }: CachedImageProps) {
  return (
    <Image
      {...image}
      source={source}
      contentFit={fit}
      transition={150}
      // a reused list row must not show the picture it held before
      recyclingKey={typeof source === 'number' ? undefined : source.uri}
      onLoad={event => onLoad?.(event.source)}
    />
  )
}
