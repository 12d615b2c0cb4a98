import { Image } from 'expo-image'
import { useState } from 'react'
import { Platform } from 'react-native'
import type { CachedImageProps, Fit } from './CachedImage.types'

export function CachedImage({ source, fit, style, isZoomed, onLoad, ...image }: CachedImageProps) {
  const [chosen, setChosen] = useState<Fit>()
  const choose = typeof fit === 'function' ? fit : undefined
  const known = typeof fit === 'function' ? chosen : fit
  return (
    <Image
      accessible={Platform.OS === 'ios' && !!image.accessibilityLabel}
      accessibilityIgnoresInvertColors
      {...image}
      source={source}
      style={[style, !known && { opacity: 0 }]}
      contentFit={known}
      transition={150}
      // Android keeps a picture that fills its box as it is, up to the size that it can draw.
      allowDownscaling={!isZoomed || (Platform.OS === 'android' && fit === 'fill')}
      // a reused list row must not show the picture it held before
      recyclingKey={typeof source === 'number' ? undefined : source.uri}
      onLoad={event => {
        if (choose) setChosen(choose(event.source))
        onLoad?.(event.source)
      }}
    />
  )
}
