import { type Dispatch, type ReactNode, type SetStateAction, useCallback, useMemo } from 'react'
import { Keyboard, StyleSheet, Text, type TextStyle, View } from 'react-native'
import { setNewGuidData } from '@/actions/app/guide'
import { NoviceGuidance } from '@/components/guidance/NoviceGuidance'
import { KelpaRefreshControl } from '@/components/lists/KelpaRefreshControl'
import { ListFooter } from '@/components/lists/ListFooter'
import { RecyclerListLottie } from '@/components/lists/RecyclerListLottie'
import { useSeenRange } from '@/components/lists/useSeenRange'
import { ProductRow } from '@/components/products/ProductRow'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { setProductItemChecked } from '@/store/product'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import type { Product } from '@/types/product'
import type { PickListName } from '@/utils/pickPops'
import { AddBar } from './AddBar'
import { trackShownRows, trackTick } from './pickEvents'
import { PICK_LISTS } from './pickLists'
import { remainingCount } from './remainingCount'

/** With the line below it. Whole, so that no line falls between two pixels. */
const ROW_HEIGHT = Math.ceil(pt(288) + pt(1))
const TITLE_HEIGHT = pt(64)

interface PickRowsProps {
  list: PickListName
  /** Above the first rows. */
  titles?: string[]
  /** The row that explains its commission. */
  openTip: number | undefined
  setOpenTip: Dispatch<SetStateAction<number | undefined>>
  /** In place of the sign whether more is to come. */
  footer?: ReactNode
  refreshing?: boolean
  onRefresh?: () => void
  onEndReached?: () => void
  hasMore?: boolean
  fetchingLoadMore?: boolean
}

/** The products that were found, to be ticked, with the hint how many and the bar that adds them. */
export function PickRows({
  list,
  titles = NO_TITLES,
  openTip,
  setOpenTip,
  footer,
  refreshing,
  onRefresh,
  ...paging
}: PickRowsProps) {
  const dispatch = useAppDispatch()
  const rows = useAppSelector(state => state.product.productList.data)
  const isFull = useAppSelector(state => remainingCount(state) <= 0)
  const bubble = useBubble(list)

  const heightAt = useCallback((index: number) => ROW_HEIGHT + (titles[index] ? TITLE_HEIGHT : 0), [titles])
  const heightOf = useMemo(
    () => (titles.length ? (row: Product) => heightAt(rows?.indexOf(row) ?? 0) : () => ROW_HEIGHT),
    [titles, rows, heightAt],
  )
  const noteRange = useSeenRange(
    useCallback(
      (top: number, bottom: number) => dispatch(trackShownRows(list, top, bottom, heightAt)),
      [dispatch, list, heightAt],
    ),
  )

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
  const renderRow = useCallback(
    ({ item, index }: { item: Product; index: number }) => (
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
        <View style={styles.separator} />
      </>
    ),
    [titles, isFull, openTip, tick, toggleTip],
  )

  return (
    <>
      <RecyclerListLottie
        data={rows}
        numColumns={1}
        keyExtractor={({ sku }) => sku.skuProductId}
        heightOf={heightOf}
        renderItem={renderRow}
        renderFooter={() => footer ?? <ListFooter {...paging} style={styles.footer} />}
        loading={refreshing}
        {...paging}
        onEndReachedThreshold={ROW_HEIGHT}
        onScroll={({ nativeEvent: { contentOffset, layoutMeasurement } }) =>
          noteRange(contentOffset.y, layoutMeasurement.height)
        }
        scrollViewProps={{
          refreshControl: onRefresh && <KelpaRefreshControl isRefreshing={refreshing} onRefresh={onRefresh} />,
          onScrollBeginDrag: Keyboard.dismiss,
        }}
      />
      <View>
        <NoviceGuidance guidKey={bubble} style={styles.bubble} imgstyle={styles.bubbleArrow} />
        <Hint />
      </View>
      <AddBar list={list} />
    </>
  )
}

const NO_TITLES: string[] = []

function useBubble(list: PickListName) {
  const position = useAppSelector(state => state.editorPosition.currentSearchPosition)
  return PICK_LISTS[list].bubble[position]
}

function Hint() {
  const position = useAppSelector(state => state.editorPosition.currentSearchPosition)
  const remaining = useAppSelector(state => Math.max(0, remainingCount(state)))
  return (
    <Text style={styles.hint}>
      {position === 'ADD_PRODUCT_TO_POST'
        ? `You can add ${remaining} more products to this post.`
        : 'You can add at most 24 items each time.'}
    </Text>
  )
}

/** Heads a section of the list. */
export const pickTitle: TextStyle = {
  ...FONTS.SFProText700,
  height: TITLE_HEIGHT,
  paddingHorizontal: pt(36),
  fontSize: pt(28),
  lineHeight: TITLE_HEIGHT,
  letterSpacing: pt(-0.816),
  color: COLORS.weightBlack,
}

const styles = StyleSheet.create({
  separator: { width: pt(686), height: pt(1), marginLeft: pt(32), backgroundColor: COLORS.gray5 },
  footer: { marginVertical: pt(32) },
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
