import Heart from 'lucide-react-native/icons/heart'
import Plus from 'lucide-react-native/icons/plus'
import X from 'lucide-react-native/icons/x'
import { memo } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { Image } from '@/components/pictures/Image'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { hasShop } from '@/store/editor'
import { useAppSelector } from '@/store/rootStore'
import type { Product } from '@/types/product'
import { getCommissionView, showEstTitle } from '@/utils/commission'
import { getDefaultListPriority } from '@/utils/getDefaultListPriority'
import { resizeImageUrl } from '@/utils/resizeImageUrl'
import { Price } from './Price'

/** What a tap does, with the product's place in its list. */
export interface CardTaps {
  onOpen: (product: Product, index: number) => void
  onHeart: (product: Product, index: number) => void
  onAdd: (product: Product, index: number) => void
}

interface ProductCardProps extends CardTaps {
  productItem: Product
  index: number
  /** A cell of a two-column grid, unless it stands in a strip of large or small cards. */
  floor?: keyof typeof PICTURES
  /** "My saved" takes products out with a cross in place of the heart. */
  isInMySaved?: boolean
}

const TEXT_HEIGHT = pt(220)
/** Over the picture of a grid's cell, taken from the room below the text. */
const CELL_TOP = pt(24)
const TITLE_HEIGHT = pt(34)
/** Beside the line that says what the product earns. */
const ADD_TOP = pt(82)
const PICTURES = {
  FIRSTFLOOR: { width: pt(393), height: pt(523) },
  SECOND: { width: pt(298), height: pt(397) },
}

export const cardHeight = (floor: keyof typeof PICTURES = 'SECOND') => PICTURES[floor].height + TEXT_HEIGHT

/** A product of the store, wherever it is listed. Its taps must stay the same functions. */
export const ProductCard = memo(function ProductCard({
  productItem,
  index,
  floor,
  isInMySaved = false,
  onOpen,
  onHeart,
  onAdd,
}: ProductCardProps) {
  const canAdd = useAppSelector(hasShop)
  const { sku, isCollect } = productItem
  const picture = PICTURES[floor ?? 'SECOND']
  const isLeaving = isInMySaved && !isCollect

  return (
    <View style={[floor ? { width: picture.width } : styles.cell, isLeaving && styles.leaving]}>
      <View style={{ width: picture.width }}>
        <DefaultButton activeOpacity={1} onPress={() => onOpen(productItem, index)}>
          <View style={[picture, floor && styles.framed]}>
            <Image
              source={{ uri: resizeImageUrl(sku.resource.medias[0]?.detail.smallUrl ?? '', 380) }}
              accessibilityLabel={sku.title}
              resizeProductImage
              resizeMode="cover"
              priority={floor ? 'normal' : getDefaultListPriority(index)}
              style={styles.picture}
            />
          </View>
          <CardText product={productItem} hasButton={canAdd} />
        </DefaultButton>
        <DefaultButton
          accessibilityLabel={`${isCollect ? 'Unsave' : 'Save'} ${sku.title}`}
          hitSlop={8}
          style={styles.heart}
          onPress={() => onHeart(productItem, index)}
        >
          {isInMySaved ? (
            <X size={pt(32)} color={COLORS.weightBlack} strokeWidth={1.75} />
          ) : (
            <Heart
              size={pt(34)}
              color={COLORS.weightBlack}
              fill={isCollect ? COLORS.weightBlack : 'none'}
              strokeWidth={1.75}
            />
          )}
        </DefaultButton>
        {canAdd && (
          <DefaultButton
            accessibilityLabel={`Add ${sku.title} to my shop`}
            style={[styles.add, { top: picture.height + (hasTitle(productItem) ? ADD_TOP + TITLE_HEIGHT : ADD_TOP) }]}
            onPress={() => onAdd(productItem, index)}
          >
            <View style={styles.addMark}>
              <Plus size={pt(28)} color={COLORS.weightBlack} strokeWidth={2} />
            </View>
          </DefaultButton>
        )}
      </View>
    </View>
  )
})

const hasTitle = ({ sku }: Product) => sku.stdCateName === 'Beauty'

function CardText({ product, hasButton }: { product: Product; hasButton: boolean }) {
  const { sku, commission } = product
  const { price } = sku.price
  return (
    <View style={styles.text}>
      <Text numberOfLines={1} style={styles.brand}>
        {sku.brandName}
      </Text>
      {hasTitle(product) && (
        <Text numberOfLines={1} style={styles.title}>
          {sku.title}
        </Text>
      )}
      <Price product={product} style={styles.price} oldStyle={styles.oldPrice} discountStyle={styles.discount} />
      <View style={[styles.earnings, hasButton && styles.besideButton]}>
        <Text numberOfLines={2} style={styles.small}>
          {showEstTitle(commission, price).title}
          <Text style={styles.amount}>{getCommissionView(commission, price)}</Text>
        </Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  cell: {
    flex: 1,
    paddingTop: CELL_TOP,
    alignItems: 'center',
    borderRightWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: COLORS.gray6,
    backgroundColor: COLORS.white,
  },
  leaving: { opacity: 0.4 },
  framed: { borderWidth: StyleSheet.hairlineWidth, borderColor: COLORS.gray6 },
  picture: { width: '100%', height: '100%', backgroundColor: COLORS.gary2 },
  heart: {
    position: 'absolute',
    top: pt(2),
    right: pt(2),
    width: pt(56),
    height: pt(56),
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { height: TEXT_HEIGHT - CELL_TOP, paddingTop: pt(16) },
  brand: { ...FONTS.SFProText600, fontSize: pt(26), lineHeight: pt(36), color: COLORS.weightBlack },
  title: { ...FONTS.SFProText400, fontSize: pt(24), lineHeight: TITLE_HEIGHT, color: COLORS.gray14 },
  price: { ...FONTS.SFProText500, fontSize: pt(26), lineHeight: pt(38), color: COLORS.weightBlack },
  oldPrice: {
    ...FONTS.SFProText400,
    fontSize: pt(22),
    color: COLORS.gray14,
    textDecorationLine: 'line-through',
  },
  discount: { ...FONTS.SFProText500, fontSize: pt(22), color: COLORS.christmasColor },
  earnings: { flexDirection: 'row', minHeight: pt(44), alignItems: 'center' },
  besideButton: { marginRight: pt(60) },
  small: { ...FONTS.SFProText400, flexShrink: 1, fontSize: pt(22), lineHeight: pt(26), color: COLORS.gray14 },
  amount: { ...FONTS.SFProText600, color: COLORS.weightBlack },
  add: {
    position: 'absolute',
    right: 0,
    width: pt(64),
    height: pt(64),
    alignItems: 'center',
    justifyContent: 'center',
  },
  addMark: {
    width: pt(44),
    height: pt(44),
    borderRadius: pt(22),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: COLORS.gray11,
    backgroundColor: COLORS.white,
  },
})
