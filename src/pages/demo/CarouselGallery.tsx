import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { type SharedValue, useAnimatedStyle, useSharedValue } from 'react-native-reanimated'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { Image } from '@/components/pictures/Image'
import { Pager } from '@/components/tabs/Pager'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'
import { drawPicture } from './drawPicture'
import { GallerySection } from './GallerySection'

const WIDTH = pt(702)
const BANNERS = ['Sale', 'New brands', 'Gifts'].map((name, index) => ({
  name,
  picture: drawPicture(702, 260, index * 120),
}))

export function CarouselGallery() {
  const progress = useSharedValue(0)
  const [shown, setShown] = useState(0)
  const [pressed, setPressed] = useState('')

  return (
    <GallerySection title={`Banner ${shown + 1}${pressed && `, pressed ${pressed}`}`}>
      <View style={styles.carousel}>
        <Pager width={WIDTH} loop turnEvery={3000} duration={1000} progress={progress} onIndexChange={setShown}>
          {BANNERS.map(({ name, picture }) => (
            <DefaultButton key={name} accessibilityLabel={name} activeOpacity={1} onPress={() => setPressed(name)}>
              <Image source={{ uri: picture }} resizeMode="cover" style={styles.banner} />
            </DefaultButton>
          ))}
        </Pager>
      </View>
      <View style={styles.track}>
        <Mark progress={progress} />
      </View>
    </GallerySection>
  )
}

function Mark({ progress }: { progress: SharedValue<number> }) {
  const moved = useAnimatedStyle(() => ({ transform: [{ translateX: (progress.get() * WIDTH) / BANNERS.length }] }))
  return <Animated.View style={[styles.mark, moved]} />
}

const styles = StyleSheet.create({
  carousel: { width: WIDTH, height: pt(260) },
  banner: { width: WIDTH, height: pt(260) },
  track: { width: WIDTH, overflow: 'hidden', backgroundColor: COLORS.gray6 },
  mark: { width: WIDTH / BANNERS.length, height: 2, backgroundColor: COLORS.weightBlack },
})
