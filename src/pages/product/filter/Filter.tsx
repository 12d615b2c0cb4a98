import { type ReactNode, useDeferredValue, useEffect, useState } from 'react'
import { Platform, StyleSheet, View } from 'react-native'
import { filterList } from '@/actions/product/filteredLists'
import { reactAllData } from '@/actions/product/filterIndex'
import { loadFilterOptions } from '@/actions/product/filterOptions'
import { TextButton } from '@/components/buttons/TextButton'
import { IS_SHORT, pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'
import { trackClick } from '@/core/tracking/track'
import { type AppDispatch, type RootState, useAppDispatch } from '@/store/rootStore'
import type { ScreenProps } from '@/types/routes'
import { AttributePane } from './AttributePane'
import { BrandPane } from './BrandPane'
import { CategoryPane } from './CategoryPane'
import { DiscountPane } from './DiscountPane'
import { CATEGORY, type FilterTab, FilterTabs } from './FilterTabs'
import { PricePane } from './PricePane'
import { RetailerPane } from './RetailerPane'

/** Narrows the product list that opened it. What is chosen stays for the next visit, applied or not. */
export function Filter({ route, navigation }: ScreenProps<'BioFilter'>) {
  const list = route.params?.sourcePath
  const dispatch = useAppDispatch()
  const [tab, setTab] = useState(CATEGORY)
  // The tab answers at once; thousands of names may take longer.
  const shown = useDeferredValue(tab)

  useEffect(() => {
    dispatch(loadFilterOptions(list))
  }, [dispatch, list])

  const clear = () => {
    dispatch(trackButton('clear'))
    setTab(CATEGORY)
    dispatch(reactAllData(list))
    if (list) void dispatch(filterList(list))
  }

  const apply = () => {
    dispatch(trackButton('apply'))
    if (list) void dispatch(filterList(list))
    navigation.goBack()
  }

  const panes: Record<FilterTab['kind'], ReactNode> = {
    category: <CategoryPane />,
    brand: <BrandPane />,
    retailer: <RetailerPane />,
    price: <PricePane list={list} />,
    discount: <DiscountPane />,
    attribute: <AttributePane attribute={shown.label} />,
  }

  return (
    <View style={styles.page}>
      <View style={styles.columns}>
        <FilterTabs list={list} open={tab} onPress={setTab} />
        <View style={styles.pane}>{panes[shown.kind]}</View>
      </View>
      <View style={styles.bar}>
        <TextButton title="Clear All" color="light" style={styles.button} onPress={clear} />
        <TextButton title="Apply" color="black" style={styles.button} onPress={apply} />
      </View>
    </View>
  )
}

/** Brands and retailers are not reported. */
const trackButton = (button: 'clear' | 'apply') => (dispatch: AppDispatch, getState: () => RootState) => {
  const { categoryIds, discount, price, attributes } = getState().filterIndex.searchIndexParams
  trackClick(dispatch, {
    eventName: `sfilter_${button}_click`,
    spmCurr: `vavorudi.bsfilter.${button}_btn`,
    eventData: { filter: { categoryIds, discount, price, attribute: attributes } },
  })
}

/** The buttons stand well above the edge that phones are swiped from. */
const BAR_HEIGHT = Platform.select({ ios: IS_SHORT ? 220 : 302, default: 265 })

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  columns: { flex: 1, flexDirection: 'row' },
  pane: { flex: 1 },
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    height: pt(BAR_HEIGHT),
    padding: pt(32),
    borderTopWidth: pt(1),
    borderColor: COLORS.gray5,
  },
  button: { width: pt(331), height: pt(88) },
})
