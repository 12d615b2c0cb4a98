import { useNavigation } from '@react-navigation/native'
import Crop from 'lucide-react-native/icons/crop'
import { StyleSheet, Text, View } from 'react-native'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { Image } from '@/components/pictures/Image'
import { Vector } from '@/components/pictures/Vector'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'

/** What a picture search was made for, above its results. A tap leads back to cut out something else. */
export function SearchedPicture({ uri }: { uri: string }) {
  const navigation = useNavigation()
  return (
    <View style={styles.card}>
      <DefaultButton
        accessibilityLabel="Select another section"
        style={styles.frame}
        onPress={() => navigation.goBack()}
      >
        <Image source={{ uri }} style={styles.picture} />
        <View style={styles.corner}>
          <Vector icon={Crop} size={pt(28)} color={COLORS.white} />
        </View>
      </DefaultButton>
      <Text style={styles.text}>Click the image to select the section you want to search.</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: pt(24),
    height: pt(184),
    marginHorizontal: pt(32),
    paddingHorizontal: pt(18),
    borderBottomWidth: pt(4),
    backgroundColor: COLORS.gary2,
  },
  frame: { width: pt(148), height: pt(148), backgroundColor: COLORS.white },
  picture: { width: pt(148), height: pt(148) },
  corner: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    padding: pt(6),
    borderTopLeftRadius: pt(16),
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  text: { ...FONTS.SFProText300, flex: 1, fontSize: pt(26), lineHeight: pt(36), color: COLORS.weightBlack },
})
