import { StyleSheet } from 'react-native'
import { Image } from '@/components/pictures/Image'
import { SAMPLE_AVATAR } from './samplePictures'

export const CFastImg = ({ uri }: { uri?: string }) => (
  <Image
    source={{ uri: uri || SAMPLE_AVATAR, headers: { Authorization: '' } }}
    resizeMode="cover"
    style={styles.picture}
  />
)

const styles = StyleSheet.create({ picture: { width: 200, height: 100, borderWidth: 1, borderColor: '#ccc' } })
