import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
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
}

/** A row of categories with a line that slides below the chosen one. */
export function ActionBarPlus<Item extends ActionBarItem>({
  data,
  onSelected,
  disable,
  fetchingProductListLoadMore,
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

  const choose = (item: Item, index: number) => {
    if (fetchingProductListLoadMore) return
    setChosen(index)
    onSelected?.(item, index)
  }

  return (
    <View accessibilityRole="tablist" style={styles.bar}>
      {data.map((item, index) => (
        <View
          key={item.name ?? index}
          style={styles.tab}
          onLayout={({ nativeEvent: { layout } }) => setPlaces(all => ({ ...all, [index]: layout }))}
        >
          <TextButton
            title={item.name ?? ''}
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
    </View>
  )
}

function Line({ x, width }: Place) {
  const slide = useAnimatedStyle(() => ({ left: withTiming(x), width: withTiming(width) }), [x, width])
  return <Animated.View style={[styles.line, slide]} />
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    width: SIZES.width,
    height: pt(88),
    paddingHorizontal: pt(32),
    borderBottomWidth: 1,
    borderColor: lightTheme.colors.grayEE,
    backgroundColor: COLORS.white,
  },
  tab: { paddingBottom: pt(12) },
  button: { width: 'auto', borderWidth: 0 },
  title: {
    ...FONTS.Futura500,
    fontSize: SIZES.fontSize28,
    lineHeight: SIZES.lineHeight36,
    textTransform: 'uppercase',
    color: lightTheme.colors.gray666,
  },
  selectedTitle: { color: lightTheme.colors.black, fontWeight: '500' },
  line: { position: 'absolute', bottom: 0, height: pt(6), backgroundColor: COLORS.weightBlack },
})
