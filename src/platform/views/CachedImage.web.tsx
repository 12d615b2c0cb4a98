import { Asset } from 'expo-asset'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import type { CachedImageProps } from './CachedImage.types'
import { cssClass } from './cssClass'

// Long lists hold many pictures: this draws each with one plain element and no React state.

export function CachedImage({ source, fit, priority, style, accessibilityLabel = '', onLoad }: CachedImageProps) {
  const address = typeof source === 'number' ? Asset.fromModule(source).uri : source.uri
  return (
    <View style={[styles.frame, style as StyleProp<ViewStyle>]}>
      {!!address && (
        <img
          key={address}
          ref={showIfCached}
          src={address}
          alt={accessibilityLabel}
          draggable={false}
          decoding="async"
          fetchPriority={priority === 'normal' ? 'auto' : priority}
          className={cssClass(`width: 100%; height: 100%; object-fit: ${fit}; opacity: 0; transition: opacity 150ms`)}
          onLoad={({ currentTarget: picture }) => {
            picture.style.opacity = '1'
            onLoad?.({ width: picture.naturalWidth, height: picture.naturalHeight })
          }}
        />
      )}
    </View>
  )
}

/** A picture that the browser holds already appears at once instead of fading in. */
function showIfCached(picture: HTMLImageElement | null) {
  if (picture?.complete && picture.naturalWidth) {
    picture.style.transition = 'none'
    picture.style.opacity = '1'
  }
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
})
