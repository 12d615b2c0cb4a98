import { StyleSheet, Text, View } from 'react-native'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import type { Product } from '@/types/product'
import { estimateShowPrice } from '@/utils/commission'
import { dollars } from '@/utils/money'

/** Of a product made from an address only the brand is certain. */
export function ProductFacts({ product, isEditable }: { product: Product; isEditable: boolean }) {
  const { brandName, title, siteName, price } = product.sku
  const symbol = price.symbol || '$'
  const facts = [
    ['Brand:', brandName],
    ...(isEditable
      ? []
      : [
          ['Product name:', title],
          ['Current price:', symbol + dollars(price.price)],
          ...(estimateShowPrice(product)
            ? [
                ['Original price:', symbol + dollars(price.msrp)],
                ['Discount:', `${price.discount}%`],
              ]
            : []),
          ['Retailers:', siteName],
        ]),
  ]
  return (
    <View style={styles.facts}>
      {facts.map(([name, value]) => (
        <View key={name} accessible style={styles.fact}>
          <Text style={styles.name}>{name}</Text>
          <Text style={styles.value}>{value}</Text>
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  facts: { marginTop: pt(16), borderTopWidth: pt(2), borderTopColor: COLORS.gray5 },
  fact: {
    flexDirection: 'row',
    gap: pt(24),
    paddingVertical: pt(24),
    borderBottomWidth: pt(2),
    borderBottomColor: COLORS.gray5,
  },
  name: { ...FONTS.SFProText400, width: pt(220), fontSize: pt(28), color: COLORS.gray14 },
  value: { ...FONTS.SFProText500, flex: 1, fontSize: pt(28), color: COLORS.weightBlack },
})
