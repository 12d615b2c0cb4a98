import ArrowLeft from 'lucide-react-native/icons/arrow-left'
import ArrowRight from 'lucide-react-native/icons/arrow-right'
import Link from 'lucide-react-native/icons/link'
import Percent from 'lucide-react-native/icons/percent'
import { StyleSheet, Text, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { NoviceGuidance } from '@/components/guidance/NoviceGuidance'
import { Vector } from '@/components/pictures/Vector'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import type { VectorIcon } from '@/types/vectorIcon'
import type { BubbleKey } from '@/utils/guideBubbles'

interface ShopBarProps {
  canGoBack: boolean
  canGoForward: boolean
  onBack: () => void
  onForward: () => void
  onCreateLink: () => void
  onCommission: () => void
  /** Explains "Create link". */
  bubble: BubbleKey
}

/** Leads through a shop, and turns what is open there into a link. */
export function ShopBar({ canGoBack, canGoForward, bubble, ...press }: ShopBarProps) {
  const { bottom } = useSafeAreaInsets()
  return (
    <View style={[styles.bar, { height: pt(100) + bottom, paddingBottom: bottom }]}>
      <BarButton icon={ArrowLeft} label="Previous page" isFaint={!canGoBack} onPress={press.onBack} />
      <BarButton icon={ArrowRight} label="Next page" isFaint={!canGoForward} onPress={press.onForward} />
      <View>
        <NoviceGuidance guidKey={bubble} style={styles.bubble} imgstyle={styles.bubbleArrow} />
        <BarButton icon={Link} title="Create link" onPress={press.onCreateLink} />
      </View>
      <BarButton icon={Percent} title="Commission" onPress={press.onCommission} />
    </View>
  )
}

interface BarButtonProps {
  icon: VectorIcon
  title?: string
  label?: string
  isFaint?: boolean
  onPress: () => void
}

function BarButton({ icon, title, label, isFaint, onPress }: BarButtonProps) {
  return (
    <DefaultButton accessibilityLabel={label} onPress={onPress} style={styles.button}>
      <Vector icon={icon} size={pt(44)} color={isFaint ? COLORS.gray11 : COLORS.weightBlack} />
      {title && <Text style={styles.title}>{title}</Text>}
    </DefaultButton>
  )
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: pt(32),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: COLORS.gray6,
    backgroundColor: COLORS.white,
  },
  button: { minWidth: pt(100), height: pt(88), alignItems: 'center', justifyContent: 'center', gap: pt(6) },
  title: { ...FONTS.SFProText400, fontSize: pt(20), lineHeight: pt(26), color: COLORS.weightBlack },
  bubble: { right: pt(-160), bottom: pt(96), width: pt(609) },
  bubbleArrow: { marginLeft: pt(382) },
})
