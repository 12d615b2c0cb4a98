import Copy from 'lucide-react-native/icons/copy'
import { StyleSheet, Text, View } from 'react-native'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { Image } from '@/components/pictures/Image'
import { Vector } from '@/components/pictures/Vector'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { copyText } from '@/core/messages/copyText'
import { useAppDispatch } from '@/store/rootStore'
import type { RetailerCollectionEntry } from '@/types/floors'
import { UpTo } from './UpTo'

interface CampaignCardProps {
  entry: RetailerCollectionEntry
  isLarge?: boolean
  onPress: () => void
}

/** What a retailer offers at the moment. Its code is copied by a press of its own. */
export function CampaignCard({ entry, isLarge = false, onPress }: CampaignCardProps) {
  const { picture, description, promotionCode, data } = entry
  const look = isLarge ? large : small
  return (
    <View style={[styles.card, look.card]}>
      <DefaultButton
        accessibilityLabel={data.brandName}
        activeOpacity={1}
        style={StyleSheet.absoluteFill}
        onPress={onPress}
      />
      <View style={styles.told}>
        <Image source={{ uri: picture }} resizeMode="cover" style={look.picture} />
        <View style={look.texts}>
          <Text numberOfLines={1} style={[styles.name, look.name]}>
            {data.brandName}
          </Text>
          <Text numberOfLines={3} style={[styles.description, look.description]}>
            {description}
          </Text>
        </View>
      </View>
      <View style={[styles.foot, look.foot]}>
        <View style={[styles.told, styles.line]}>
          <Text numberOfLines={1} style={[styles.terms, look.terms, styles.label]}>
            Commission:
          </Text>
          <UpTo
            retailer={data}
            {...(isLarge ? { size: 34, room: 180 } : { size: 30, room: 78 })}
            style={[styles.terms, look.terms, styles.whole]}
          />
        </View>
        {promotionCode !== '' && <PromotionCode code={promotionCode} isLarge={isLarge} />}
      </View>
    </View>
  )
}

function PromotionCode({ code, isLarge }: { code: string; isLarge: boolean }) {
  const dispatch = useAppDispatch()
  const copy = () => dispatch(copyText(code, 'Copied.'))
  return (
    <DefaultButton
      accessibilityLabel={`Copy ${code}`}
      style={[styles.code, (isLarge ? large : small).code]}
      onPress={copy}
    >
      <Text numberOfLines={1} style={[styles.codeText, isLarge && styles.largeCode]}>
        {code}
      </Text>
      <Vector icon={Copy} size={pt(isLarge ? 24 : 22)} color={COLORS.weightBlack} />
    </DefaultButton>
  )
}

const styles = StyleSheet.create({
  card: { backgroundColor: COLORS.white, boxShadow: '0 1px 8px rgba(0, 0, 0, 0.12)' },
  // Presses that don't hit the code go to the card behind.
  told: { pointerEvents: 'none' },
  foot: { pointerEvents: 'box-none' },
  name: { ...FONTS.SFProText700, color: COLORS.weightBlack },
  description: { ...FONTS.SFProText400, marginTop: pt(8), color: COLORS.gray14 },
  terms: { ...FONTS.SFProText400, color: COLORS.weightBlack },
  line: { flexDirection: 'row', alignItems: 'baseline', gap: pt(6) },
  // cut rather than the commission
  label: { flexShrink: 1, color: COLORS.gray14 },
  whole: { flexShrink: 0 },
  code: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: pt(6),
    paddingHorizontal: pt(12),
    backgroundColor: 'rgba(241, 242, 245, 0.8)',
  },
  codeText: { ...FONTS.SFProText400, flexShrink: 1, fontSize: pt(20), color: COLORS.weightBlack },
  largeCode: { fontSize: pt(24) },
})

const small = StyleSheet.create({
  card: { width: pt(298), paddingBottom: pt(24) },
  picture: { width: pt(298), height: pt(214) },
  texts: { paddingHorizontal: pt(20), paddingTop: pt(24) },
  name: { fontSize: pt(30), lineHeight: pt(38) },
  description: { height: pt(96), fontSize: pt(24), lineHeight: pt(32) },
  foot: { gap: pt(16), marginTop: pt(16), paddingHorizontal: pt(20) },
  terms: { fontSize: pt(20), lineHeight: pt(38) },
  code: { height: pt(52) },
})

const large = StyleSheet.create({
  card: { width: pt(586), height: pt(1040) },
  picture: { width: pt(586), height: pt(750) },
  texts: { paddingHorizontal: pt(32), paddingTop: pt(32) },
  name: { fontSize: pt(34), lineHeight: pt(42) },
  description: { height: pt(102), fontSize: pt(26), lineHeight: pt(34) },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: pt(16),
    height: pt(60),
    marginTop: pt(14),
    paddingHorizontal: pt(32),
  },
  terms: { fontSize: pt(24), lineHeight: pt(42) },
  // a long code is cut rather than the commission
  code: { flexShrink: 1, minWidth: pt(120), height: pt(60), paddingHorizontal: pt(8) },
})
