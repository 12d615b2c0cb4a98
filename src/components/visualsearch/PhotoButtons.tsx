import Camera from 'lucide-react-native/icons/camera'
import ImageUp from 'lucide-react-native/icons/image-up'
import { StyleSheet, Text, View } from 'react-native'
import { Vector } from '@/components/pictures/Vector'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import type { VectorIcon } from '@/types/vectorIcon'
import { CAlbum } from './CAlbum'
import { CCameraButton } from './CCameraButton'

/** The two ways to give a picture to search for. */
export function PhotoButtons({ from }: { from: 'homePage' | 'coverPage' }) {
  return (
    <View style={styles.buttons}>
      <CCameraButton from={from} style={styles.half}>
        <Face icon={Camera} text="Take a photo" />
      </CCameraButton>
      <View style={styles.divider} />
      <CAlbum from={from} style={styles.half}>
        <Face icon={ImageUp} text="Upload an image" />
      </CAlbum>
    </View>
  )
}

const Face = ({ icon, text }: { icon: VectorIcon; text: string }) => (
  <>
    <View style={styles.circle}>
      <Vector icon={icon} size={pt(48)} color={COLORS.black2} />
    </View>
    <Text style={styles.text}>{text}</Text>
  </>
)

const styles = StyleSheet.create({
  buttons: { flex: 1, flexDirection: 'row' },
  half: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  divider: { width: 1, marginVertical: pt(40), backgroundColor: COLORS.gray5 },
  circle: {
    width: pt(108),
    height: pt(108),
    borderRadius: pt(54),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.gray13,
  },
  text: { ...FONTS.SFProText300, marginTop: pt(24), fontSize: pt(26), lineHeight: pt(36), color: COLORS.black2 },
})
