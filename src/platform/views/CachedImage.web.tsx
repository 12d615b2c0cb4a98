import { Asset } from 'expo-asset'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { firstPictureStands } from '@/platform/system/firstPicture'
import type { CachedImageProps, Fit } from './CachedImage.types'
import { cssClass } from './cssClass'
import { loadPicture, loadPictureAgain } from './loadPicture'

// Long lists hold many pictures: this draws each with one plain element and no React state.

/** Where the app's own pictures are. */
const OWN = '/assets/'

export function CachedImage({
  source,
  fit,
  priority,
  style,
  accessibilityLabel = '',
  onLoad,
  onError,
}: CachedImageProps) {
  const address = typeof source === 'number' ? Asset.fromModule(source).uri : source.uri
  const choose = typeof fit === 'function' ? fit : undefined
  return (
    <View style={[styles.frame, style as StyleProp<ViewStyle>]}>
      {!!address && (
        <img
          key={address}
          ref={picture => (picture ? loadPicture(picture, address, priority) : undefined)}
          alt={accessibilityLabel}
          draggable={false}
          decoding="async"
          fetchPriority={priority === 'normal' ? 'auto' : priority}
          className={look(typeof fit === 'function' ? 'none' : fit)}
          onLoad={({ currentTarget: picture }) => {
            const size = { width: picture.naturalWidth, height: picture.naturalHeight }
            if (choose) picture.className = look(choose(size))
            picture.style.opacity = '1'
            if (!address.startsWith(OWN)) firstPictureStands()
            onLoad?.(size)
          }}
          onError={({ currentTarget: picture }) => (onError ? onError() : loadPictureAgain(picture, address))}
        />
      )}
    </View>
  )
}

/** Unseen until it is there: a browser has a sign and a text for one that is missing. */
const look = (fit: Fit) => cssClass(`width: 100%; height: 100%; object-fit: ${fit}; opacity: 0`)

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
})
