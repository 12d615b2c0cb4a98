import { faInstagram } from '@fortawesome/free-brands-svg-icons/faInstagram'
import { faTiktok } from '@fortawesome/free-brands-svg-icons/faTiktok'
import House from 'lucide-react-native/icons/house'
import { StyleSheet } from 'react-native'
import loading from '@/assets/animations/loading.json'
import { Icon } from '@/components/pictures/Icon'
import { Image } from '@/components/pictures/Image'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'
import { drawPicture } from './drawPicture'
import { GallerySection } from './GallerySection'

export function IconGallery() {
  return (
    <GallerySection title="Icons and pictures">
      <Icon type="font" name="checkmark" size={pt(48)} />
      <Icon type="image" source={House} style={styles.icon} />
      <Icon type="image" source={faInstagram} style={styles.icon} color={COLORS.purple2} />
      <Icon type="image" source={faTiktok} style={styles.icon} />
      <Icon type="lottie" lottieSource={loading} style={styles.animation} />
      {[600, 800, 1600].map(width => (
        <Image key={width} resizeProductImage source={{ uri: drawPicture(width, 900) }} style={styles.picture} />
      ))}
    </GallerySection>
  )
}

const styles = StyleSheet.create({
  icon: { width: pt(48), height: pt(48) },
  animation: { width: pt(140), height: pt(140) },
  picture: { width: pt(200), height: pt(260), backgroundColor: COLORS.gary2, borderRadius: pt(8) },
})
