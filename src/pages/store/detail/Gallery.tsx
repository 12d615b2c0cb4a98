import { StyleSheet, View } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated'
import { Image } from '@/components/pictures/Image'
import { Pager } from '@/components/tabs/Pager'
import { pt } from '@/core/look/pt'
import { COLORS, SIZES } from '@/core/look/styles'
import type { Product } from '@/types/product'
import { resizeImageUrl } from '@/utils/resizeImageUrl'

const GALLERY_HEIGHT = pt(1050)
const TRACK_WIDTH = pt(400)

/** A product's pictures, swiped through. */
export function Gallery({ sku }: Pick<Product, 'sku'>) {
  const progress = useSharedValue(0)
  const { medias } = sku.resource
  const markWidth = TRACK_WIDTH / medias.length
  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: progress.get() * markWidth }] }))

  return (
    <View style={styles.gallery}>
      <Pager width={SIZES.width} progress={progress}>
        {medias.map(({ detail }, place) => (
          <View key={detail.mediumUrl} style={styles.page}>
            {/* the card's copy is there already */}
            {place === 0 && (
              <Image
                source={{ uri: resizeImageUrl(detail.smallUrl, 380) }}
                resizeProductImage
                priority="high"
                style={StyleSheet.absoluteFill}
              />
            )}
            <Image
              source={{ uri: detail.mediumUrl }}
              resizeProductImage
              priority={place === 0 ? 'high' : 'low'}
              accessibilityLabel={place === 0 ? sku.title : `${sku.title}, picture ${place + 1}`}
              style={StyleSheet.absoluteFill}
            />
          </View>
        ))}
      </Pager>
      {medias.length > 1 && (
        <View style={styles.track}>
          <Animated.View style={[styles.mark, { width: markWidth }, slide]} />
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  gallery: { width: SIZES.width, height: GALLERY_HEIGHT, backgroundColor: COLORS.gary2 },
  page: { width: SIZES.width, height: GALLERY_HEIGHT },
  track: {
    position: 'absolute',
    bottom: pt(32),
    alignSelf: 'center',
    width: TRACK_WIDTH,
    height: 2,
    backgroundColor: 'rgba(0, 0, 0, 0.15)',
  },
  mark: { height: 2, backgroundColor: COLORS.weightBlack },
})
