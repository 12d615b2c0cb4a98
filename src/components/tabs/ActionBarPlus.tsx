import { useEffect, useRef, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated'
import { TextButton } from '@/components/buttons/TextButton'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS, SIZES } from '@/core/look/styles'
import { lightTheme } from '@/core/look/theme'

interface ActionBarItem {
  name?: string
  selected?: boolean
}

/** Of a tab in the row. */
interface Place {
  x: number
  width: number
}

interface ActionBarPlusProps<Item> {
  data: Item[]
  onSelected?: (item: Item, index: number) => void
  disable?: boolean
  /** Ignores presses while another page of the list loads. */
  fetchingProductListLoadMore?: boolean
  /** The tabs stand close together on the left, rather than over the whole width. */
  isPacked?: boolean
}

/** A row of categories with a line that slides below the chosen one. It scrolls when they need more room. */
export function ActionBarPlus<Item extends ActionBarItem>({
  data,
  onSelected,
  disable,
  fetchingProductListLoadMore,
  isPacked,
}: ActionBarPlusProps<Item>) {
  const marked = data.findLastIndex(item => item.selected)
  const [chosen, setChosen] = useState(Math.max(0, marked))
  const [lastData, setLastData] = useState(data)
  if (data !== lastData) {
    setLastData(data)
    if (marked >= 0) setChosen(marked)
  }

  const [places, setPlaces] = useState<Record<number, Place>>({})
  const place = places[chosen]
  const row = useRef<ScrollView>(null)
  useEffect(() => {
    if (place) row.current?.scrollTo({ x: place.x + (place.width - SIZES.width) / 2, animated: true })
  }, [place])

  const choose = (item: Item, index: number) => {
    if (fetchingProductListLoadMore) return
    setChosen(index)
    onSelected?.(item, index)
  }

  return (
    <ScrollView
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={false}
      accessibilityRole="tablist"
      style={styles.bar}
      contentContainerStyle={[styles.tabs, !isPacked && styles.spread]}
    >
      {data.map((item, index) => (
        <View
          key={item.name ?? index}
          style={styles.tab}
          onLayout={({ nativeEvent: { layout } }) => setPlaces(all => ({ ...all, [index]: layout }))}
        >
          <TextButton
            title={(item.name ?? '').toUpperCase()}
            size="small"
            color="light"
            accessibilityRole="tab"
            aria-selected={item.selected === true}
            disabled={disable}
            style={styles.button}
            textStyle={[styles.title, item.selected && styles.selectedTitle]}
            onPress={() => choose(item, index)}
          />
        </View>
      ))}
      {place && <Line {...place} />}
    </ScrollView>
  )
}

function Line({ x, width }: Place) {
  const slide = useAnimatedStyle(() => ({ left: withTiming(x), width: withTiming(width) }), [x, width])
  return <Animated.View style={[styles.line, slide]} />
}

const styles = StyleSheet.create({
  bar: {
    flexGrow: 0,
    flexShrink: 0,
    width: SIZES.width,
    height: pt(88),
    borderBottomWidth: 1,
    borderColor: lightTheme.colors.grayEE,
    backgroundColor: COLORS.white,
  },
  tabs: { flexGrow: 1, alignItems: 'center', gap: pt(54), paddingHorizontal: pt(32) },
  spread: { justifyContent: 'space-between', gap: pt(27) },
  tab: { paddingBottom: pt(12) },
  button: { width: 'auto', borderWidth: 0 },
  title: {
    ...FONTS.Futura500,
    fontSize: SIZES.fontSize28,
    lineHeight: SIZES.lineHeight36,
    color: lightTheme.colors.gray666,
  },
  selectedTitle: { color: lightTheme.colors.black, fontWeight: '500' },
  line: { position: 'absolute', bottom: 0, height: pt(6), backgroundColor: COLORS.weightBlack },
})
