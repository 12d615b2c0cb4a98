import ArrowLeft from 'lucide-react-native/icons/arrow-left'
import Star from 'lucide-react-native/icons/star'
import { StyleSheet, Text, View } from 'react-native'
import { IconButton } from '@/components/buttons/IconButton'
import { ImageButton } from '@/components/buttons/ImageButton'
import { ImageTextButton } from '@/components/buttons/ImageTextButton'
import { TextButton } from '@/components/buttons/TextButton'
import { SwipeableRow } from '@/components/lists/SwipeableRow'
import { Image } from '@/components/pictures/Image'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'
import { GallerySection } from '@/pages/demo/GallerySection'
import { AppleAuthButton } from '@/platform/views/AppleAuthButton'
import { SAMPLE_AVATAR } from './samplePictures'

/** One of each of the kit's most used pieces. */
export const KitSamples = () => (
  <>
    <GallerySection title="TextButton">
      <TextButton title="label" size="large" color="black" textStyle={styles.text} />
    </GallerySection>
    <GallerySection title="ImageButton">
      <ImageButton accessibilityLabel="Star" source={Star} size="large" color="black" />
    </GallerySection>
    <GallerySection title="ImageTextButton">
      <ImageTextButton title="Sign in with Apple" source={Star} size="large" color="light" textStyle={styles.text} />
    </GallerySection>
    <GallerySection title="IconButton">
      <IconButton accessibilityLabel="Arrow to the left" type="image" source={ArrowLeft} style={styles.square} />
    </GallerySection>
    <GallerySection title="Image">
      <Image source={{ uri: SAMPLE_AVATAR }} style={styles.square} />
    </GallerySection>
    <GallerySection title="AppleAuth">
      <AppleAuthButton callBack={() => {}} style={styles.apple} />
    </GallerySection>
    <GallerySection title="SwipeableRow">
      <SwipeableRow>
        <View style={styles.row}>
          <Text>{'d'.repeat(20)}</Text>
        </View>
      </SwipeableRow>
    </GallerySection>
  </>
)

const styles = StyleSheet.create({
  text: { fontSize: 14 },
  square: { width: pt(200), height: pt(200), backgroundColor: COLORS.white },
  apple: { width: 300, height: 44 },
  row: { width: pt(750), height: 70, backgroundColor: COLORS.white },
})
