import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useWait } from '@/components/screens/useWait'
import { pt } from '@/core/look/pt'
import { COLORS, SIZES } from '@/core/look/styles'
import { useAppSelector } from '@/store/rootStore'
import { Graphic } from './Graphic'

const HEADS = { module3: Arch, module6: Square, module7: Circle }

/** Stands where a bio page will be: grey shapes in the places of the style that opens. */
export function SkeletonScreen() {
  const style = useAppSelector(state => state.editor.skeletonModuleType)
  const Head = HEADS[style as keyof typeof HEADS]
  useWait(3000)

  return (
    <View style={styles.page}>
      {Head && <Head />}
      <Graphic w={702} h={72} mb={40} />
      <Graphic w={253} h={48} mb={24} />
      <View style={[styles.ends, styles.cards]}>
        <Graphic w={347} h={347} />
        <Graphic w={347} h={347} />
      </View>
      <Graphic w={71} h={48} mb={27} style={styles.total} />
    </View>
  )
}

function Circle() {
  return (
    <View style={styles.centred}>
      <Graphic w={169} h={169} br={84} mt={98} mb={29} />
      <Graphic w={176} h={36} mb={21} />
      <Graphic w={290} h={36} mb={26} />
      <Socials style={[styles.socialsAcross, { marginBottom: pt(22) }]} />
      <Graphic w={588} h={36} mb={29} />
    </View>
  )
}

function Square() {
  return (
    <View>
      <Graphic w={702} h={36} mt={14} mb={20} />
      <Socials style={{ marginLeft: pt(142), marginBottom: pt(24) }} />
      <View style={[styles.ends, { marginBottom: pt(16) }]}>
        <Graphic w={173} h={72} mt={12} />
        <Graphic w={376} h={262} />
      </View>
      <Graphic w={702} h={44} mb={16} />
      <Graphic w={542} h={44} mb={26} />
    </View>
  )
}

function Arch() {
  return (
    <View style={styles.centred}>
      <View style={[styles.ends, styles.nameAndArch]}>
        <Graphic w={173} h={72} mb={15} />
        <Graphic w={220} h={336} type="arch" />
      </View>
      <Graphic w={702} h={44} mb={36} />
      <Socials style={[styles.socialsAcross, { marginBottom: pt(28) }]} />
    </View>
  )
}

/** A page shows at most eight social accounts. */
const Socials = ({ style }: { style: StyleProp<ViewStyle> }) => (
  <View style={[styles.ends, style]}>
    {Array.from('12345678', dot => (
      <Graphic key={dot} w={42} h={42} br={21} />
    ))}
  </View>
)

const styles = StyleSheet.create({
  page: {
    width: SIZES.width,
    height: SIZES.height,
    paddingHorizontal: pt(24),
    backgroundColor: COLORS.white,
    borderTopWidth: pt(4),
    borderTopColor: 'rgba(0, 0, 0, 0.1)',
    overflow: 'hidden',
  },
  ends: { flexDirection: 'row', justifyContent: 'space-between' },
  centred: { alignItems: 'center' },
  cards: { marginBottom: pt(75) },
  total: { alignSelf: 'center' },
  nameAndArch: { width: '100%', alignItems: 'center', marginTop: pt(22), marginBottom: pt(35) },
  socialsAcross: { width: SIZES.width, paddingHorizontal: pt(71) },
})
