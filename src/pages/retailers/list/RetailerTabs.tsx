import ArrowDownUp from 'lucide-react-native/icons/arrow-down-up'
import { useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { clickRetailersTab } from '@/actions/retailers/retailers'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { Vector } from '@/components/pictures/Vector'
import { SortBy } from '@/components/products/SortBy'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { trackClick } from '@/core/tracking/track'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { countOf } from '@/utils/retailerTerms'

const TABS = [
  { title: 'Rate', method: 'Percentage' },
  { title: 'Amount', method: 'Amount' },
] as const

/** How many retailers there are, by what they pay. */
export function RetailerTabs() {
  const dispatch = useAppDispatch()
  const [isSorting, setIsSorting] = useState(false)
  const { method } = useAppSelector(state => state.retailers.searchParams)
  const count = useAppSelector(({ retailers: { retailersList: list } }) => {
    const isCounted = countOf(list, 'Percentage') + countOf(list, 'Amount') > 0
    return isCounted ? countOf(list, method) : list.pagination?.total
  })

  const openOrders = () => {
    const kind = method === 'Amount' ? 'amount' : 'rate'
    const place = method === 'Amount' ? 'amount_sortby' : 'type_rate_sortby'
    trackClick(dispatch, { eventName: `retailer_${kind}_sortby`, spmCurr: `vavorudi.retailer.${place}` })
    setIsSorting(true)
  }

  return (
    <View style={styles.head}>
      <Text style={styles.count}>Retailers｜{count}</Text>
      <View style={styles.rule} />
      <View style={styles.strip}>
        <View accessibilityRole="tablist" style={styles.tabs}>
          {TABS.map(tab => (
            <DefaultButton
              key={tab.method}
              accessibilityRole="tab"
              aria-selected={tab.method === method}
              activeOpacity={1}
              hitSlop={{ top: 10, bottom: 10 }}
              style={styles.tab}
              onPress={() => dispatch(clickRetailersTab(tab.method))}
            >
              <Text style={[styles.tabTitle, tab.method === method && styles.chosen]}>{tab.title}</Text>
            </DefaultButton>
          ))}
        </View>
        {count !== 0 && (
          <DefaultButton hitSlop={10} style={styles.sort} onPress={openOrders}>
            <Vector icon={ArrowDownUp} size={pt(28)} color={COLORS.weightBlack} />
            <Text style={[styles.tabTitle, styles.chosen]}>SORT BY</Text>
          </DefaultButton>
        )}
      </View>
      <SortBy sortByKey="RETAILERS_SORTBY" active={isSorting} onClose={() => setIsSorting(false)} />
    </View>
  )
}

const styles = StyleSheet.create({
  head: { paddingHorizontal: pt(32), paddingTop: pt(16) },
  count: { ...FONTS.SFProText400, fontSize: pt(26), lineHeight: pt(36), color: COLORS.weightBlack },
  rule: { height: 1, marginVertical: pt(16), backgroundColor: COLORS.gray6 },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: pt(52),
    borderRadius: pt(8),
    backgroundColor: COLORS.gary2,
  },
  tabs: { flexDirection: 'row' },
  tab: { width: pt(146), height: pt(52), alignItems: 'center', justifyContent: 'center' },
  tabTitle: { ...FONTS.SFProText400, fontSize: pt(24), color: COLORS.gray14 },
  chosen: { ...FONTS.SFProText500, color: COLORS.weightBlack },
  sort: { flexDirection: 'row', alignItems: 'center', gap: pt(8), height: pt(52), paddingHorizontal: pt(20) },
})
