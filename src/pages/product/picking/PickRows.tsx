import type { ViewToken } from '@shopify/flash-list'
import { type ComponentProps, type Dispatch, type SetStateAction, useCallback } from 'react'
import { Keyboard, StyleSheet, Text, type TextStyle, View } from 'react-native'
import { setNewGuidData } from '@/actions/app/guide'
import { NoviceGuidance } from '@/components/guidance/NoviceGuidance'
import { RefreshFlatList } from '@/components/lists/RefreshFlatList'
import { ProductRow } from '@/components/products/ProductRow'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { setProductItemChecked } from '@/store/product'
import { remainingCount } from '@/store/remainingCount'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import type { Product } from '@/types/product'
import { AddBar } from './AddBar'
import { trackShownRows, trackTick } from './pickEvents'
import { PICK_LISTS, type PickListName } from './pickLists'

/** A row counts as seen once it has stood wholly on the screen for this long, after the first scroll. */
const SEEN = { minimumViewTime: 3000, itemVisiblePercentThreshold: 100, waitForInteraction: true }

interface PickRowsProps extends Partial<ComponentProps<typeof RefreshFlatList<Product>>> {
  list: PickListName
  /** Above the first rows. */
  titles?: string[]
  /** The row that explains its commission. */
  openTip: number | undefined
  setOpenTip: Dispatch<SetStateAction<number | undefined>>
}

/** The products that were found, to be ticked, with the hint how many and the bar that adds them. */
export function PickRows({ list, titles = [], openTip, setOpenTip, ...rest }: PickRowsProps) {
  const dispatch = useAppDispatch()
  const rows = useAppSelector(state => state.product.productList.data) ?? []
  const isFull = useAppSelector(state => !!state.editorPosition.currentSearchPosition && remainingCount(state) <= 0)
  const bubble = useBubble(list)

  const toggleTip = useCallback(
    (index: number) => setOpenTip(open => (open === index ? undefined : index)),
    [setOpenTip],
  )
  const tick = useCallback(
    (value: boolean, index: number) => {
      if (bubble) setNewGuidData(bubble)
      dispatch(trackTick(list, index))
      dispatch(setProductItemChecked({ value, index }))
    },
    [dispatch, list, bubble],
  )
  const report = useCallback(
    ({ viewableItems }: { viewableItems: ViewToken<Product>[] }) =>
      dispatch(
        trackShownRows(
          list,
          viewableItems.map(({ item, index }) => ({ item, index: index ?? 0 })),
        ),
      ),
    [dispatch, list],
  )

  return (
    <>
      <RefreshFlatList
        data={rows}
        extraData={`${isFull} ${openTip}`}
        keyExtractor={({ sku }) => sku.skuProductId}
        renderItem={({ item, index }) => (
          <>
            {titles[index] && <Text style={pickTitle}>{titles[index]}</Text>}
            <ProductRow
              checkBox
              productItem={item}
              index={index}
              disable={isFull}
              tipVisible={index === openTip}
              productChecked={tick}
              setShowTip={toggleTip}
            />
          </>
        )}
        ItemSeparatorComponent={Separator}
        onEndReachedThreshold={0.2}
        showsVerticalScrollIndicator={false}
        onScrollBeginDrag={Keyboard.dismiss}
        viewabilityConfig={SEEN}
        onViewableItemsChanged={report}
        {...rest}
      />
      <View>
        <NoviceGuidance guidKey={bubble} style={styles.bubble} imgstyle={styles.bubbleArrow} />
        <Hint />
      </View>
      <AddBar list={list} />
    </>
  )
}

function useBubble(list: PickListName) {
  const position = useAppSelector(state => state.editorPosition.currentSearchPosition)
  if (!position) return ''
  return PICK_LISTS[list][position === 'ADD_PRODUCT_TO_POST' ? 'forPost' : 'forShop'].bubble
}

function Hint() {
  const position = useAppSelector(state => state.editorPosition.currentSearchPosition)
  const remaining = useAppSelector(state => Math.max(0, remainingCount(state)))
  if (!position) return null
  return (
    <Text style={styles.hint}>
      {position === 'ADD_PRODUCT_TO_POST'
        ? `You can add ${remaining} more products to this post.`
        : 'You can add at most 24 items each time.'}
    </Text>
  )
}

const Separator = () => <View style={styles.separator} />

/** Heads a section of the list. */
export const pickTitle: TextStyle = {
  ...FONTS.SFProText700,
  marginHorizontal: pt(36),
  marginTop: pt(24),
  fontSize: pt(28),
  letterSpacing: pt(-0.816),
  color: COLORS.weightBlack,
}

const styles = StyleSheet.create({
  separator: { width: pt(686), height: pt(1), marginLeft: pt(32), backgroundColor: COLORS.gray5 },
  hint: {
    ...FONTS.SFProText300,
    height: pt(64),
    fontSize: pt(26),
    lineHeight: pt(64),
    textAlign: 'center',
    textDecorationLine: 'underline',
    color: COLORS.weightBlack,
    backgroundColor: COLORS.white,
  },
  bubble: { bottom: pt(64), left: pt(32), width: pt(686) },
  bubbleArrow: { marginLeft: pt(326) },
})
