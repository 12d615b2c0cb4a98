/*
 * Shows a floor's title as a pressable heading and its products in a horizontal list below. The
 * size sets both the height of the list and the kind of card, while the heading's press is left to
 * the caller. Taps on cards go through useCardTaps and are reported together with the floor they
 * came from.
 */
import { FlashList } from '@shopify/flash-list'
import ChevronRight from 'lucide-react-native/icons/chevron-right'
import { useCallback } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { favoritesForFloor } from '@/actions/store/favorites'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { Vector } from '@/components/pictures/Vector'
import { cardHeight, ProductCard } from '@/components/products/ProductCard'
import { useCardTaps } from '@/components/products/useCardTaps'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { trackClick } from '@/core/tracking/track'
import type { NumberedFloor } from '@/store/kelpaStore'
import { useAppDispatch } from '@/store/rootStore'
import type { Product } from '@/types/product'
import { HEADING_HEIGHT } from './floorLayout'
import { productClick } from './homeEvents'

/**
 * The size has to agree with the one that floorHeight uses for the floor's type, since the wrapper
 * around the strip gets its height from there.
 */
interface ProductStripProps {
  floor: NumberedFloor
  size: 'FIRSTFLOOR' | 'SECOND'
  onHeadingPress: () => void
}

/** A floor's products side by side, under its title. */
export function ProductStrip({ floor, size, onHeadingPress }: ProductStripProps) {
  const dispatch = useAppDispatch()
  // Passing the floor makes productClick report an opened card as a click on the floor, and attach
  // the floor's data to hearts and adds.
  const report = useCallback(
    (tap: 'open' | 'heart' | 'add', product: Product, index: number) =>
      trackClick(dispatch, productClick(tap, product, index, floor)),
    [dispatch, floor],
  )
  const taps = useCardTaps({ from: 'KELPA_STORE_FLOOR', heart: favoritesForFloor, report })

  // A horizontal list needs a bounded height, which the view around it gives. A floor without
  // products keeps only its heading, just as stripHeight then adds 0 for cards. The index in the
  // key keeps keys distinct when a product occurs twice on a floor.
  return (
    <>
      <DefaultButton activeOpacity={1} style={styles.heading} onPress={onHeadingPress}>
        <Text numberOfLines={1} style={styles.title}>
          {floor.title}
        </Text>
        <Vector icon={ChevronRight} size={pt(48)} color={COLORS.weightBlack} />
      </DefaultButton>
      {!!floor.products?.length && (
        <View style={{ height: cardHeight(size) }}>
          <FlashList
            horizontal
            showsHorizontalScrollIndicator={false}
            data={floor.products}
            keyExtractor={({ data }, index) => `${index} ${data.sku.skuProductId}`}
            renderItem={({ item, index }) => (
              <ProductCard productItem={item.data} index={index} floor={size} {...taps} />
            )}
            ItemSeparatorComponent={Space}
            contentContainerStyle={styles.products}
          />
        </View>
      )}
    </>
  )
}

/**
 * Defined outside the component so that its identity stays the same; an inline one would be
 * mounted anew at each render.
 */
const Space = () => <View style={styles.space} />

/**
 * The heading must stay HEADING_HEIGHT tall, as stripHeight counts it.
 */
const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: HEADING_HEIGHT,
    paddingHorizontal: pt(32),
  },
  title: { ...FONTS.Futura500, flex: 1, fontSize: pt(36), color: COLORS.weightBlack },
  products: { paddingHorizontal: pt(32) },
  space: { width: pt(24) },
})
