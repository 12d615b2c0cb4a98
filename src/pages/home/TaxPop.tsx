import dayjs from 'dayjs'
import X from 'lucide-react-native/icons/x'
import { ScrollView, StyleSheet, Text, View } from 'react-native'
import Svg, { Circle, Path, Rect } from 'react-native-svg'
import { IconButton } from '@/components/buttons/IconButton'
import { Dialog } from '@/components/overlays/Dialog'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { setting } from '@/core/setting'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { setShowTaxPopTime, setShowTaxPopVisible } from '@/store/taxPop'

/** Asks a creator without a tax document for one, at most once a day. */
export function TaxPop() {
  const dispatch = useAppDispatch()
  const isVisible = useAppSelector(
    ({ taxPop, userInfo }) =>
      taxPop.showTaxPopVisible && taxPop.envelopeAlert && userInfo.userInfoData.data?.taxDocumentVersion === 'Unknown',
  )

  const close = () => {
    dispatch(setShowTaxPopVisible(false))
    dispatch(setShowTaxPopTime(String(dayjs().add(1, 'day').startOf('day').valueOf())))
  }

  const steps = [
    <Text key="log in" style={styles.stepText}>
      Log in to your KELPA account on the web. <Text style={styles.address}>({setting('WEB_URL')})</Text>
    </Text>,
    'Navigate to the "MY ACCOUNT" section.',
    'Click on the "Electronic tax documents" option and follow the instructions provided.',
  ]

  return (
    <Dialog visible={isVisible} accessibilityLabel="Please submit your tax documents" style={styles.box}>
      <ScrollView style={styles.card} contentContainerStyle={styles.content}>
        <Text style={styles.title}>PLEASE LOG IN TO</Text>
        <Text style={[styles.title, styles.large]}>THE WEB</Text>
        <Text style={styles.title}>AND SUBMIT YOUR TAX DOCUMENTS.</Text>
        <Text style={styles.description}>
          Creators based in the US or promoting a US brand are required to submit an electronic tax document to comply
          with US tax laws.
        </Text>
        <Text style={styles.stepTitle}>Simply follow these steps:</Text>
        {steps.map((step, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the steps are fixed
          <View key={place} style={styles.step}>
            <Text style={styles.number}>{place + 1}</Text>
            {typeof step === 'string' ? <Text style={styles.stepText}>{step}</Text> : step}
          </View>
        ))}
        <Text style={styles.note}>
          <Text style={styles.bold}>NOTE: </Text>
          If you do not submit your tax document before <Text style={styles.bold}>8/31/2023</Text>, we will reserve the
          right to deduct <Text style={styles.bold}>24%</Text> of your future commissions according to IRS.
        </Text>
      </ScrollView>
      <TaxPapers />
      <IconButton
        type="image"
        source={X}
        color={COLORS.white}
        onPress={close}
        accessibilityLabel="Close"
        style={styles.close}
        iconStyle={styles.closeIcon}
      />
    </Dialog>
  )
}

/** Two papers and a seal, over the card's corner. */
function TaxPapers() {
  return (
    <Svg width={pt(287)} height={pt(259)} viewBox="-14 7 124 112" style={styles.papers}>
      <Rect x="40" y="12" width="52" height="70" rx="6" fill="#fff" transform="rotate(10 66 47)" />
      <Rect x="28" y="10" width="52" height="70" rx="6" fill="#5d72fa" transform="rotate(-4 54 45)" />
      <Path d="M38 28h30M38 38h30M38 48h20" stroke="#fff" strokeWidth="4" strokeLinecap="round" />
      <Circle cx="78" cy="74" r="15" fill="#ffaa2b" />
      <Path
        d="m71 74 5 5 9-10"
        stroke="#fff"
        strokeWidth="4"
        strokeLinecap="round"
        strokeLinejoin="round"
        fill="none"
      />
    </Svg>
  )
}

const text = { color: COLORS.weightBlack }

const styles = StyleSheet.create({
  box: { backgroundColor: 'transparent', borderRadius: 0, overflow: 'visible' },
  card: { width: pt(686), flexGrow: 0, borderRadius: pt(28), backgroundColor: '#E3E1FC' },
  content: { paddingHorizontal: pt(48), paddingTop: pt(52), paddingBottom: pt(72) },
  papers: { position: 'absolute', top: pt(-15), right: pt(20), pointerEvents: 'none' },
  title: {
    ...FONTS.Futura500,
    ...text,
    fontSize: pt(32),
    lineHeight: pt(44),
    letterSpacing: -0.8,
  },
  large: { fontSize: pt(76), lineHeight: pt(88), fontWeight: 'bold' },
  description: { ...FONTS.SFProText300, ...text, marginTop: pt(20), fontSize: pt(26), lineHeight: pt(36) },
  stepTitle: { ...FONTS.SFProText500, ...text, marginTop: pt(32), fontSize: pt(32), lineHeight: pt(44) },
  step: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: pt(24),
    paddingVertical: pt(12),
    borderBottomWidth: pt(4),
    borderColor: COLORS.weightBlack,
  },
  number: { ...FONTS.Futura500, ...text, width: pt(44), fontSize: pt(62), lineHeight: pt(74), fontWeight: 'bold' },
  stepText: { ...FONTS.SFProText500, ...text, flex: 1, fontSize: pt(26), lineHeight: pt(34) },
  address: { ...FONTS.SFProText400 },
  note: { ...FONTS.SFProText300, ...text, marginTop: pt(24), fontSize: pt(20), lineHeight: pt(30) },
  bold: { ...FONTS.SFProText600 },
  close: {
    width: pt(64),
    height: pt(64),
    marginTop: pt(-24),
    marginLeft: '38%',
    borderRadius: pt(32),
    backgroundColor: COLORS.weightBlack,
  },
  closeIcon: { width: pt(32), height: pt(32) },
})
