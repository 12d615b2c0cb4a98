import { useLayoutEffect, useState } from 'react'
import { ScrollView, StyleSheet, Text, TextInput, type TextStyle, View } from 'react-native'
import { openPrices } from '@/actions/product/filterOptions'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { changeFilters } from '@/store/filterIndex'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import type { FilteredList } from '@/types/filters'
import { type PriceTexts, rangeOf, settled, wholeDollars } from './priceTexts'

export function PricePane({ list }: { list?: FilteredList }) {
  const dispatch = useAppDispatch()
  const bounds = useAppSelector(state => state.filterPrice)
  const price = useAppSelector(state => state.filterIndex.searchIndexParams.price)
  const [typed, setTyped] = useState<PriceTexts>()

  useLayoutEffect(() => {
    dispatch(openPrices(list))
  }, [dispatch, list])

  const hasBounds = bounds.maxsVal > 0
  const textOf = (value: number, bound: number) => (value || (hasBounds && value === bound) ? `${value}` : '')
  const texts = typed ?? { min: textOf(price.min, bounds.minsVal), max: textOf(price.max, bounds.maxsVal) }

  // At every key: "Apply" may be pressed before the field is left.
  const write = (next: PriceTexts) => {
    setTyped(next)
    dispatch(changeFilters({ price: rangeOf(next) }))
  }
  const field = (side: keyof PriceTexts) => ({
    value: texts[side],
    onChangeText: (text: string) => write({ ...texts, [side]: wholeDollars(text) }),
    onBlur: () => write(settled(texts, side, bounds)),
  })

  return (
    <ScrollView scrollEnabled={false} contentContainerStyle={styles.fields}>
      <PriceField {...field('min')} label="Lowest price" placeholder={hasBounds ? `${bounds.minsVal}` : '1'} />
      <Text style={styles.text}>–</Text>
      <PriceField {...field('max')} label="Highest price" placeholder={hasBounds ? `${bounds.maxsVal}` : '100,000+'} />
    </ScrollView>
  )
}

interface PriceFieldProps {
  label: string
  placeholder: string
  value: string
  onChangeText: (text: string) => void
  onBlur: () => void
}

function PriceField({ label, onBlur, ...input }: PriceFieldProps) {
  const [isFocused, setIsFocused] = useState(false)
  return (
    <View style={styles.field}>
      <Text style={styles.text}>$</Text>
      <TextInput
        {...input}
        accessibilityLabel={label}
        placeholderTextColor={COLORS.gray14}
        inputMode="numeric"
        returnKeyType="done"
        onFocus={() => setIsFocused(true)}
        onBlur={() => {
          setIsFocused(false)
          onBlur()
        }}
        style={[styles.input, isFocused && styles.focused]}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  fields: { flexDirection: 'row', alignItems: 'center', gap: pt(16), padding: pt(30) },
  field: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: pt(8) },
  text: { ...FONTS.SFProText400, fontSize: pt(28), color: COLORS.weightBlack },
  input: {
    ...FONTS.SFProText400,
    flex: 1,
    minWidth: 0,
    height: pt(72),
    padding: 0,
    borderBottomWidth: pt(2),
    borderColor: COLORS.gray6,
    color: COLORS.weightBlack,
    fontSize: pt(28),
    outlineWidth: 0,
  } as TextStyle,
  focused: { borderColor: COLORS.weightBlack },
})
