import { type ReactNode, useEffect, useRef, useState } from 'react'
import { Pressable, ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native'
import Sortable from 'react-native-sortables'
import { useInFront } from '@/components/screens/useInFront'
import { rowKeys } from '@/platform/input/rowKeys'
import { notePress } from '@/platform/screenReader/readerPlace'
import { SpokenButtons } from '@/platform/screenReader/SpokenButtons'
import { sayAloud } from '@/platform/screenReader/spoken'

const ZONE_HEIGHT = 60

/** 0: no zone, 1: an item is being dragged, 2: it is over the zone. */
type DeleteState = 0 | 1 | 2

interface DragSortProps<Item>
  extends Pick<ScrollViewProps, 'alwaysBounceVertical' | 'onMomentumScrollEnd' | 'scrollEnabled'> {
  dataSource: Item[]
  parentWidth: number
  childrenWidth: number
  childrenHeight: number
  marginChildrenTop?: number
  marginChildrenBottom?: number
  /** How much a dragged item grows. */
  maxScale?: number
  /** When given, items move only while it is on and there are at least two. */
  sortable?: boolean
  /** Lets an item leave the rows while it is dragged. */
  isDragFreely?: boolean
  /** Must stay the item's own wherever it moves: its place is no key. */
  keyExtractor?: (item: Item) => string
  renderItem: (item: Item, position: number) => ReactNode
  onClickItem?: (data: Item[], item: Item, position: number) => void
  onDragStart?: (from: number) => void
  onDragEnd?: (from: number, to: number) => void
  /** At each move, with `isCanDelete` only. */
  onDragging?: () => void
  onDataChange?: (list: Item[]) => void
  /** Shows a zone below the list that removes what is dropped there. */
  isCanDelete?: boolean
  deleteView?: (state: DeleteState) => ReactNode
  children?: ReactNode
}

/** Items of one size that are held and dragged into a new order; the list itself stays with the caller. */
export function DragSort<Item>({
  dataSource,
  parentWidth,
  childrenWidth,
  childrenHeight,
  marginChildrenTop = 0,
  marginChildrenBottom = 0,
  maxScale = 1.1,
  sortable,
  isDragFreely = false,
  keyExtractor,
  renderItem,
  onClickItem,
  onDragStart,
  onDragEnd,
  onDragging,
  onDataChange,
  isCanDelete = false,
  deleteView,
  children,
  scrollEnabled = true,
  ...scroll
}: DragSortProps<Item>) {
  const list = useRef<View>(null)
  const wasDragged = useRef(false)
  const [isDragging, setIsDragging] = useState(false)
  const [isOverZone, setIsOverZone] = useState(false)

  // Once its screen was covered, a grid that was dragged in may miss an iPhone's touches: there is a new one then.
  const isInFront = useInFront()
  const isUsed = useRef(false)
  const [grid, setGrid] = useState(0)
  useEffect(() => {
    if (!isInFront || !isUsed.current) return
    isUsed.current = false
    setGrid(used => used + 1)
  }, [isInFront])

  const followFinger = (fingerY: number) => {
    list.current?.measureInWindow((_x, top, _width, height) => setIsOverZone(fingerY + ZONE_HEIGHT > top + height))
    onDragging?.()
  }

  const drop = (from: number, to: number, sorted: Item[]) => {
    setIsDragging(false)
    setIsOverZone(false)
    onDragEnd?.(from, to)
    if (isCanDelete && isOverZone) onDataChange?.(dataSource.filter((_, position) => position !== from))
    else if (from !== to) onDataChange?.(sorted)
  }

  const move = (from: number, by: -1 | 1) => {
    const sorted = [...dataSource]
    const [item] = sorted.splice(from, 1)
    const to = Math.min(Math.max(from + by, 0), sorted.length)
    sayAloud(`${to + 1} of ${dataSource.length}`)
    if (item === undefined || to === from) return
    sorted.splice(to, 0, item)
    onDataChange?.(sorted)
  }

  return (
    <ScrollView
      {...scroll}
      nestedScrollEnabled
      scrollEnabled={scrollEnabled && !isDragging}
      showsVerticalScrollIndicator={false}
    >
      <View ref={list} collapsable={false}>
        <View style={{ width: parentWidth }}>
          <Sortable.Grid
            key={grid}
            data={dataSource}
            columns={Math.max(1, Math.floor(parentWidth / childrenWidth))}
            keyExtractor={keyExtractor}
            sortEnabled={sortable === undefined || (sortable && dataSource.length > 1)}
            activeItemScale={maxScale}
            overDrag={isDragFreely ? 'both' : isCanDelete ? 'vertical' : 'none'}
            onDragStart={({ fromIndex }) => {
              wasDragged.current = true
              isUsed.current = true
              setIsDragging(true)
              onDragStart?.(fromIndex)
            }}
            onDragMove={isCanDelete ? ({ touchData }) => followFinger(touchData.absoluteY) : undefined}
            onDragEnd={({ fromIndex, toIndex, data }) => drop(fromIndex, toIndex, data)}
            renderItem={({ item, index }) => (
              <Pressable
                accessible={false} // screen readers go on to the buttons in it
                onPressIn={() => {
                  wasDragged.current = false
                }}
                onPress={({ currentTarget }) => {
                  if (wasDragged.current) return
                  notePress(currentTarget)
                  onClickItem?.(dataSource, item, index)
                }}
                style={{
                  width: childrenWidth,
                  height: childrenHeight,
                  marginTop: marginChildrenTop,
                  marginBottom: marginChildrenBottom,
                }}
                {...rowKeys(by => move(index, by))}
              >
                {renderItem(item, index)}
                {dataSource.length > 1 && (
                  <SpokenButtons
                    buttons={[
                      { title: 'Move up', onPress: () => move(index, -1) },
                      { title: 'Move down', onPress: () => move(index, 1) },
                    ]}
                  />
                )}
              </Pressable>
            )}
          />
        </View>
        {children}
        {isCanDelete && isDragging && <View style={styles.zone}>{deleteView?.(isOverZone ? 2 : 1)}</View>}
      </View>
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  zone: { height: ZONE_HEIGHT, justifyContent: 'center', alignItems: 'center', zIndex: 9999 },
})
