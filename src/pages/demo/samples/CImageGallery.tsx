import { StyleSheet, View } from 'react-native'
import { Image } from '@/components/pictures/Image'
import { Zoomable } from '@/components/pictures/Zoomable'
import { Pager } from '@/components/tabs/Pager'

const SIZE = { width: 300, height: 200 }

/** Pictures that are swiped through and looked at closely. */
export const CImageGallery = ({ pictures }: { pictures: string[] }) => (
  <View style={styles.gallery}>
    <Pager width={SIZE.width}>
      {pictures.map((picture, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: one of them may stand there twice
        <View key={place} style={styles.page}>
          <Zoomable {...SIZE}>
            <Image source={{ uri: picture }} style={SIZE} />
          </Zoomable>
        </View>
      ))}
    </Pager>
  </View>
)

const styles = StyleSheet.create({
  gallery: { ...SIZE, backgroundColor: '#000' },
  page: { ...SIZE, overflow: 'hidden' },
})
