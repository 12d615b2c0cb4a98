import { ScrollView, StyleSheet, Text } from 'react-native'
import { offersBrands } from '@/actions/product/filterOptions'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { trackClick } from '@/core/tracking/track'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import type { FilteredList } from '@/types/filters'

export interface FilterTab {
  kind: 'category' | 'brand' | 'retailer' | 'price' | 'discount' | 'attribute'
  label: string
}

export const CATEGORY: FilterTab = { kind: 'category', label: 'Category' }
const BRANDS: FilterTab[] = [
  { kind: 'brand', label: 'Brand' },
  { kind: 'retailer', label: 'Retailer' },
]
const OTHERS: FilterTab[] = [
  { kind: 'price', label: 'Price' },
  { kind: 'discount', label: 'Discount' },
]

const EVENTS: { [Kind in FilterTab['kind']]?: [eventName: string, element: string] } = {
  category: ['cate_filter_bs', 'cate'],
  price: ['price_filter_bs', 'price'],
  discount: ['discount_filter_bs', 'discount'],
}

interface FilterTabsProps {
  list?: FilteredList
  open: FilterTab
  onPress: (tab: FilterTab) => void
}

/** The kinds of filters, followed by what the products of the chosen category differ in. */
export function FilterTabs({ list, open, onPress }: FilterTabsProps) {
  const dispatch = useAppDispatch()
  const attributes = useAppSelector(state => state.filterAttribute.AttributeList)
  const tabs = [
    CATEGORY,
    ...(offersBrands(list) ? BRANDS : []),
    ...OTHERS,
    ...attributes.map(({ key }): FilterTab => ({ kind: 'attribute', label: key })),
  ]

  const press = (tab: FilterTab) => {
    const [eventName, element] = EVENTS[tab.kind] ?? ['attr_bsfilter', 'attr']
    trackClick(dispatch, { eventName, spmCurr: `vavorudi.bsfilter.${element}` })
    onPress(tab)
  }

  return (
    <ScrollView accessibilityRole="tablist" style={styles.column} showsVerticalScrollIndicator={false}>
      {tabs.map(tab => {
        const isOpen = tab.kind === open.kind && tab.label === open.label
        return (
          <DefaultButton
            key={`${tab.kind} ${tab.label}`}
            accessibilityRole="tab"
            aria-selected={isOpen}
            style={[styles.tab, isOpen && styles.open]}
            onPress={() => press(tab)}
          >
            <Text numberOfLines={2} style={[styles.label, isOpen && styles.openLabel]}>
              {tab.label}
            </Text>
          </DefaultButton>
        )
      })}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  column: { flexGrow: 0, width: pt(226), backgroundColor: COLORS.gary2 },
  tab: { height: pt(92), justifyContent: 'center', paddingHorizontal: pt(32) },
  open: { backgroundColor: COLORS.white },
  label: { ...FONTS.SFProText400, fontSize: pt(28), color: COLORS.weightBlack },
  openLabel: FONTS.SFProText600,
})
