import Info from 'lucide-react-native/icons/info'
import { memo } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import loading from '@/assets/animations/loading.json'
import { IconButton } from '@/components/buttons/IconButton'
import { AlertText } from '@/components/fields/AlertText'
import { CheckBox } from '@/components/fields/CheckBox'
import { Icon } from '@/components/pictures/Icon'
import { Image } from '@/components/pictures/Image'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import type { Product } from '@/types/product'
import { getCommissionView, showEstTitle, showPercentage } from '@/utils/commission'
import { getDefaultListPriority } from '@/utils/getDefaultListPriority'
import { resizeImageUrl } from '@/utils/resizeImageUrl'
import { Price } from './Price'

interface ProductRowProps {
  productItem: Product
  /** Its place in the list, from 0. */
  index: number
  /** The row can be picked; without it the picture bears its number. */
  checkBox?: boolean
  /** Nothing more can be ticked. */
  disable?: boolean
  tipVisible?: boolean
  productChecked?: (value: boolean, index: number) => void
  setShowTip?: (index: number) => void
}

/** One product of a list to pick from, or of a post. Callbacks that stay the same spare it from being drawn again. */
export const ProductRow = memo(function ProductRow(row: ProductRowProps) {
  const { productItem, index, checkBox, disable, productChecked } = row
  const { sku, checked = false, existInPost, fetchingProductDelete, from } = productItem
  const isLocked = !!checkBox && ((from === 'Converts' && !!existInPost) || (!!disable && !checked))

  return (
    <View style={[styles.row, !checkBox && styles.ruled]}>
      {checkBox && (
        <CheckBox
          accessibilityLabel={sku.title}
          checked={checked && !isLocked}
          disabled={isLocked}
          onPress={value => productChecked?.(value, index)}
        />
      )}
      <View>
        <Image
          source={{ uri: resizeImageUrl(sku.resource.medias[0]?.detail.originalUrl ?? '', 380) }}
          resizeMode="cover"
          resizeProductImage
          priority={getDefaultListPriority(index)}
          style={styles.picture}
        />
        {!checkBox && (
          <View style={styles.badge}>
            <Text style={styles.number}>{String(index + 1).padStart(2, '0')}</Text>
          </View>
        )}
      </View>
      <View style={styles.words}>
        <Text numberOfLines={1} style={styles.brand}>
          {sku.brandName}
        </Text>
        <Text numberOfLines={1} style={styles.title}>
          {sku.title}
        </Text>
        <Price product={productItem} style={styles.price} oldStyle={styles.oldPrice} discountStyle={styles.discount} />
        <Earnings {...row} />
        <Text numberOfLines={1} style={styles.retailer}>
          Retailers: {sku.siteName}
        </Text>
      </View>
      {(isLocked || fetchingProductDelete) && (
        <View style={[StyleSheet.absoluteFill, styles.veil]}>
          {fetchingProductDelete && <Icon type="lottie" lottieSource={loading} style={styles.busy} />}
        </View>
      )}
    </View>
  )
})

function Earnings({ productItem, index, checkBox, tipVisible, setShowTip }: ProductRowProps) {
  const { commission, sku } = productItem
  const { price } = sku.price
  const { title, desc } = showEstTitle(commission, price)
  return (
    <View style={styles.earnings}>
      <Text numberOfLines={1} style={styles.title}>
        {title}
        <Text style={checkBox && styles.amount}>{getCommissionView(commission, price)}</Text>
      </Text>
      {checkBox && showPercentage(commission, price) && (
        <IconButton
          accessibilityLabel="Commission rate"
          type="image"
          source={Info}
          color={COLORS.gray14}
          style={styles.tip}
          onPress={() => setShowTip?.(index)}
        />
      )}
      {tipVisible && (
        <AlertText role="status" style={styles.bubble} text={`${desc} ${getCommissionView(commission, price, true)}`} />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: pt(24),
    height: pt(288),
    paddingHorizontal: pt(32),
    backgroundColor: COLORS.white,
  },
  ruled: { borderBottomWidth: pt(1), borderColor: COLORS.gray5 },
  picture: { width: pt(186), height: pt(248), backgroundColor: COLORS.gary2 },
  badge: {
    position: 'absolute',
    width: pt(41),
    height: pt(36),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.weightBlack,
  },
  number: { ...FONTS.SFProText300Italic, fontSize: pt(22), color: COLORS.white },
  words: { flex: 1, height: pt(248), justifyContent: 'space-between' },
  brand: { ...FONTS.SFProText600, fontSize: pt(28), lineHeight: pt(36), color: COLORS.weightBlack },
  title: { ...FONTS.SFProText300, fontSize: pt(26), lineHeight: pt(34), color: COLORS.weightBlack },
  price: { ...FONTS.SFProText600, fontSize: pt(28), lineHeight: pt(36), color: COLORS.weightBlack },
  oldPrice: {
    ...FONTS.SFProText300,
    fontSize: pt(24),
    color: COLORS.gray14,
    textDecorationLine: 'line-through',
  },
  discount: { ...FONTS.SFProText400, fontSize: pt(24), color: COLORS.christmasColor },
  earnings: { flexDirection: 'row', alignItems: 'center', gap: pt(10) },
  amount: FONTS.SFProText600,
  tip: { width: pt(28), height: pt(28), backgroundColor: 'transparent' },
  bubble: {
    ...FONTS.SFProText300,
    position: 'absolute',
    left: 0,
    bottom: pt(40),
    width: pt(412),
    height: pt(58),
    paddingHorizontal: pt(16),
    borderRadius: pt(8),
    overflow: 'hidden',
    fontSize: pt(24),
    lineHeight: pt(58),
    color: COLORS.white,
    backgroundColor: '#4D4D4D',
  },
  retailer: {
    ...FONTS.SFProText300,
    alignSelf: 'stretch',
    paddingHorizontal: pt(12),
    fontSize: pt(24),
    lineHeight: pt(44),
    color: COLORS.gray14,
    backgroundColor: COLORS.gray9,
  },
  veil: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.7)',
    pointerEvents: 'none',
  },
  busy: { width: pt(48), height: pt(48) },
})
