import { useNavigation } from '@react-navigation/native'
import Camera from 'lucide-react-native/icons/camera'
import ImageUp from 'lucide-react-native/icons/image-up'
import { StyleSheet, Text, View } from 'react-native'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { Vector } from '@/components/pictures/Vector'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { trackClick } from '@/core/tracking/track'
import { setVisualSearchFrom } from '@/store/camera'
import { PRODUCT_EDIT_POSITION, setCurrentProductEditPosition } from '@/store/editorPosition'
import { useAppDispatch } from '@/store/rootStore'
import { CardTitle, cardBox } from './HomeCard'

/** The ways into a search by picture. */
export function VisualSearch() {
  const navigation = useNavigation()
  const dispatch = useAppDispatch()

  const open = (route: 'Camera' | 'CroppingImgs', element: string) => () => {
    dispatch(setCurrentProductEditPosition(PRODUCT_EDIT_POSITION.FOR_KELPA_STORE))
    dispatch(setVisualSearchFrom('HOME'))
    trackClick(dispatch, { eventName: `homepage_${element}`, spmCurr: `vavorudi.homepage.${element}` })
    navigation.navigate(route)
  }

  const ways = [
    { text: 'Take a photo', icon: Camera, onPress: open('Camera', 'visualsearch_tkph_click') },
    { text: 'Upload an image', icon: ImageUp, onPress: open('CroppingImgs', 'visualsearch_upimg_click') },
  ]

  return (
    <>
      <CardTitle text="Visual Search✨" />
      <View style={styles.card}>
        <Text style={styles.line}>Take a photo or upload an image to find similar items</Text>
        <View style={styles.halves}>
          {ways.map(({ text, icon, onPress }, place) => (
            <DefaultButton key={text} onPress={onPress} style={[styles.half, place > 0 && styles.divided]}>
              <View style={styles.circle}>
                <Vector icon={icon} size={pt(48)} color={COLORS.black2} />
              </View>
              <Text style={styles.text}>{text}</Text>
            </DefaultButton>
          ))}
        </View>
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  card: { ...cardBox, height: pt(352), paddingVertical: pt(32) },
  line: {
    ...FONTS.SFProText400,
    fontSize: pt(24),
    lineHeight: pt(34),
    textAlign: 'center',
    color: COLORS.gray14,
  },
  halves: { flex: 1, flexDirection: 'row', marginTop: pt(28) },
  half: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  divided: { borderLeftWidth: 1, borderColor: COLORS.gray5 },
  circle: {
    width: pt(108),
    height: pt(108),
    borderRadius: pt(54),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.gray13,
  },
  text: { ...FONTS.SFProText500, marginTop: pt(16), fontSize: pt(26), lineHeight: pt(36), color: COLORS.black2 },
})
