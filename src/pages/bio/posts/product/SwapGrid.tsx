import Trash from 'lucide-react-native/icons/trash-2'
import { type ReactNode, useRef, useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { Overlay } from '@/components/overlays/Overlay'
import { Vector } from '@/components/pictures/Vector'
import { showDragFeedback } from '@/core/haptics'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { sayAloud } from '@/platform/screenReader/spoken'
import { placeOf } from '@/platform/views/placeOf'
import { type Point, SwapCell } from './SwapCell'

const COLUMNS = 3

interface SwapGridProps<Item> {
  items: Item[]
  /** Of a cell, which is square. */
  side: number
  gap: number
  isLocked: boolean
  labelOf: (index: number) => string
  renderItem: (item: Item) => ReactNode
  onChange: (items: Item[]) => void
  /** The last cell, which stays where it is. */
  children?: ReactNode
}

/** Items that are held and dropped on one another to change places, or on the zone below to be removed. */
export function SwapGrid<Item>({
  items,
  side,
  gap,
  isLocked,
  labelOf,
  renderItem,
  onChange,
  children,
}: SwapGridProps<Item>) {
  const grid = useRef<View>(null)
  const zone = useRef<View>(null)
  const [dragged, setDragged] = useState<number>()
  /** Of the dragged item's copy, in the window. */
  const place = useSharedValue<Point>({ x: 0, y: 0 })
  const copy = useAnimatedStyle(() => ({ transform: [{ translateX: place.get().x }, { translateY: place.get().y }] }))

  const swap = (one: number, other: number) =>
    onChange(items.map((item, index) => items[index === one ? other : index === other ? one : index] ?? item))
  const move = (index: number, by: -1 | 1) => {
    if (items[index + by] === undefined) return
    swap(index, index + by)
    sayAloud(labelOf(index + by))
  }
  const remove = (index: number) => onChange(items.filter((_, other) => other !== index))
  const letGo = () => setDragged(undefined)

  const lift = (index: number) => {
    showDragFeedback()
    setDragged(index)
  }
  const drop = (index: number, finger: Point, home: Point) => {
    if (zone.current && finger.y > placeOf(zone.current).y) {
      letGo()
      return remove(index)
    }
    if (!grid.current) return
    const { x, y } = placeOf(grid.current)
    const column = Math.floor((finger.x - x) / (side + gap))
    const target = column + COLUMNS * Math.floor((finger.y - y) / (side + gap))
    const isInGrid = column >= 0 && column < COLUMNS && target >= 0 && target <= items.length
    if (!isInGrid || target === index) {
      place.set(withTiming(home, { duration: 200 }, () => scheduleOnRN(letGo)))
      return
    }
    letGo()
    if (target < items.length) swap(index, target)
  }

  return (
    <View ref={grid} style={[styles.grid, { gap }]}>
      {items.map((item, index) => (
        <SwapCell
          // biome-ignore lint/suspicious/noArrayIndexKey: a cell is a place, and its item changes
          key={index}
          label={labelOf(index)}
          side={side}
          isLocked={isLocked}
          isLifted={index === dragged}
          place={place}
          onLift={() => lift(index)}
          onDrop={(finger, home) => drop(index, finger, home)}
          onCancel={letGo}
          onMove={by => move(index, by)}
          onRemove={() => remove(index)}
        >
          {renderItem(item)}
        </SwapCell>
      ))}
      {children}
      {dragged !== undefined && items[dragged] !== undefined && (
        <Overlay>
          <View ref={zone} style={styles.zone}>
            <Vector icon={Trash} size={pt(40)} color={COLORS.white} />
            <Text style={styles.zoneText}>Delete</Text>
          </View>
          <Animated.View style={[styles.copy, { width: side, height: side }, copy]}>
            {renderItem(items[dragged])}
          </Animated.View>
        </Overlay>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  copy: { position: 'absolute', top: 0, left: 0, pointerEvents: 'none', boxShadow: '0 6px 20px rgba(0, 0, 0, 0.3)' },
  zone: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    height: pt(148),
    justifyContent: 'center',
    alignItems: 'center',
    gap: pt(8),
    backgroundColor: COLORS.weightBlack,
    pointerEvents: 'none',
  },
  zoneText: { ...FONTS.SFProText400, fontSize: pt(26), color: COLORS.white },
})
