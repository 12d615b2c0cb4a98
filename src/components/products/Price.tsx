import { type StyleProp, Text, type TextStyle } from 'react-native'
import type { Product } from '@/types/product'
import { estimateShowPrice, getDiscount } from '@/utils/commission'
import { dollars } from '@/utils/money'

interface PriceProps {
  product: Product
  style: StyleProp<TextStyle>
  oldStyle: StyleProp<TextStyle>
  discountStyle: StyleProp<TextStyle>
}

/** What a product costs, beside what it cost before. */
export function Price({ product, style, oldStyle, discountStyle }: PriceProps) {
  const { price, msrp, symbol } = product.sku.price
  return (
    <Text numberOfLines={1} style={style}>
      {symbol + dollars(price)}
      {estimateShowPrice(product) && (
        <>
          {'  '}
          <Text style={oldStyle}>{symbol + dollars(msrp)}</Text>
          {'  '}
          <Text style={discountStyle}>{getDiscount(product)}</Text>
        </>
      )}
    </Text>
  )
}
