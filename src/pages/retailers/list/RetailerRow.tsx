import ChevronRight from 'lucide-react-native/icons/chevron-right'
import { memo } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { Vector } from '@/components/pictures/Vector'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import type { Retailer } from '@/types/product'
import { rateText } from '@/utils/retailerTerms'

interface RetailerRowProps {
  item: Retailer
  index: number
  onPress: (item: Retailer, index: number) => void
  onTerms: (item: Retailer, index: number) => void
}

/** Opens the retailer's shop; the arrow at its end opens the terms. */
export const RetailerRow = memo(function RetailerRow({ item, index, onPress, onTerms }: RetailerRowProps) {
  const isOrdinary = item.priority === 'LevelDefault' && !item.isTop
  return (
    <View style={styles.row}>
      <DefaultButton style={styles.shop} onPress={() => onPress(item, index)}>
        <Text numberOfLines={1} style={styles.name}>
          {item.brandName}
        </Text>
        <Text numberOfLines={1} style={styles.rate}>
          {!isOrdinary && <Text style={styles.upTo}>Up to </Text>}
          {rateText(item)}
        </Text>
      </DefaultButton>
      <DefaultButton
        accessibilityLabel={`Terms of ${item.brandName}`}
        style={styles.terms}
        onPress={() => onTerms(item, index)}
      >
        <Vector icon={ChevronRight} size={pt(36)} color={COLORS.weightBlack} />
      </DefaultButton>
    </View>
  )
})

const ROW_HEIGHT = pt(114)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', height: ROW_HEIGHT, marginHorizontal: pt(32) },
  shop: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: pt(16) },
  name: {
    ...FONTS.SFProText400,
    flexShrink: 1,
    maxWidth: 200,
    fontSize: pt(28),
    lineHeight: pt(36),
    color: COLORS.weightBlack,
  },
  rate: { ...FONTS.SFProText700, flexShrink: 0, fontSize: pt(36), lineHeight: pt(44), color: COLORS.weightBlack },
  upTo: { ...FONTS.SFProText300, fontSize: pt(24) },
  terms: { width: pt(60), height: '100%', alignItems: 'flex-end', justifyContent: 'center' },
})
