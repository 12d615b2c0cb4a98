import { StyleSheet, Text, View } from 'react-native'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import type { OpenedProduct } from '@/store/kelpaStore'
import type { Product } from '@/types/product'
import { estimateShowPrice, getCommissionView, getDiscount, showEstTitle, showPercentage } from '@/utils/commission'
import { dollars } from '@/utils/money'
import { SaveButton } from './SaveButton'

/** What the product is, what it costs, and what it earns. */
export function ProductInfo({ item, from }: Pick<OpenedProduct, 'item' | 'from'>) {
  const { sku } = item
  const { price, msrp, symbol } = sku.price
  return (
    <View style={styles.info}>
      <View style={styles.head}>
        <Text numberOfLines={1} style={styles.brand}>
          {sku.brandName}
        </Text>
        <SaveButton item={item} from={from} />
      </View>
      <Text accessibilityRole="header" style={styles.title}>
        {sku.title}
      </Text>
      <View style={styles.prices}>
        <Text style={styles.price}>{symbol + dollars(price)}</Text>
        {estimateShowPrice(item) && (
          <>
            <Text style={styles.oldPrice}>{symbol + dollars(msrp)}</Text>
            <Text style={styles.discount}>{getDiscount(item)}</Text>
          </>
        )}
      </View>
      <View style={styles.rule} />
      <Earnings {...item} />
      <View style={styles.reminder}>
        <Text style={styles.reminderText}>
          Hey! A quick reminder: by buying through this link, you’ll earn a commission from your own purchase!
        </Text>
      </View>
    </View>
  )
}

function Earnings({ sku, commission }: Product) {
  const { price } = sku.price
  const { title, desc } = showEstTitle(commission, price)
  return (
    <View style={styles.earnings}>
      <Text style={styles.earningsTitle}>{title}</Text>
      <Text style={styles.amount}>{getCommissionView(commission, price)}</Text>
      {showPercentage(commission, price) && (
        <Text style={styles.rate}>{`(${desc} ${getCommissionView(commission, price, true)})`}</Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  info: { paddingHorizontal: pt(32), paddingTop: pt(32) },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: pt(24) },
  brand: { ...FONTS.SFProText600, flexShrink: 1, fontSize: pt(32), lineHeight: pt(44), color: COLORS.weightBlack },
  title: {
    ...FONTS.SFProText400,
    marginTop: pt(8),
    marginRight: pt(72),
    fontSize: pt(28),
    lineHeight: pt(38),
    color: COLORS.gray14,
  },
  prices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: pt(16), marginTop: pt(20) },
  price: { ...FONTS.SFProText600, fontSize: pt(40), lineHeight: pt(52), color: COLORS.weightBlack },
  oldPrice: { ...FONTS.SFProText400, fontSize: pt(28), color: COLORS.gray14, textDecorationLine: 'line-through' },
  discount: { ...FONTS.SFProText600, fontSize: pt(28), color: COLORS.christmasColor },
  rule: { height: pt(4), marginTop: pt(24), backgroundColor: COLORS.weightBlack },
  earnings: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', marginTop: pt(24) },
  earningsTitle: { ...FONTS.SFProText500, fontSize: pt(28), color: COLORS.weightBlack },
  amount: {
    ...FONTS.SFProText700,
    marginRight: pt(12),
    fontSize: pt(36),
    lineHeight: pt(52),
    color: COLORS.weightBlack,
  },
  rate: { ...FONTS.SFProText400, fontSize: pt(24), color: COLORS.gray14 },
  reminder: {
    justifyContent: 'center',
    minHeight: pt(128),
    marginTop: pt(24),
    paddingHorizontal: pt(24),
    paddingVertical: pt(16),
    backgroundColor: COLORS.gary2,
  },
  reminderText: { ...FONTS.SFProText400, fontSize: pt(26), lineHeight: pt(38), color: COLORS.black4 },
})
