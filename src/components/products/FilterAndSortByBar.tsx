import { useNavigation } from '@react-navigation/native'
import ArrowDownUp from 'lucide-react-native/icons/arrow-down-up'
import SlidersHorizontal from 'lucide-react-native/icons/sliders-horizontal'
import { useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { cleanFavoritesInvalid } from '@/actions/store/cleanFavoritesInvalid'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { Vector } from '@/components/pictures/Vector'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { useAppDispatch } from '@/store/rootStore'
import type { FilteredList } from '@/types/filters'
import type { Navigation } from '@/types/routes'
import type { VectorIcon } from '@/types/vectorIcon'
import { trackBarPress, trackSortArea } from './listEvents'
import { SortBy } from './SortBy'

interface FilterAndSortByBarProps {
  /** The list below, by the screen that shows it. */
  list: FilteredList
  /** Called before the filters or the orders open, to close what stands open in the list. */
  setShowTip?: () => void
}

/** Lists that share the bar's width with other buttons, or stand in the store's own look. */
const LOOKS: { [List in FilteredList]?: 'half' | 'store' } = {
  MySaved: 'half',
  VisualSearchListForBio: 'half',
  VisualSearchListForKelpaStore: 'half',
  Product: 'store',
  KelpaStoreProductList: 'store',
}

/** "FILTER" and "SORT BY" over a list of products. */
export function FilterAndSortByBar({ list, setShowTip }: FilterAndSortByBarProps) {
  const navigation = useNavigation<Navigation>()
  const dispatch = useAppDispatch()
  const [isSorting, setIsSorting] = useState(false)
  const look = LOOKS[list]

  const openFilter = () => {
    dispatch(trackBarPress(list, 'filter'))
    setShowTip?.()
    navigation.navigate('BioFilter', { sourcePath: list })
  }

  const openOrders = () => {
    dispatch(trackBarPress(list, 'sort'))
    dispatch(trackSortArea(list))
    setShowTip?.()
    setIsSorting(true)
  }

  return (
    <View style={[styles.bar, look === undefined ? styles.inset : styles.wide]}>
      <View style={[styles.buttons, look === 'half' && styles.half]}>
        <BarButton icon={SlidersHorizontal} title="FILTER" onPress={openFilter} />
        <View style={styles.rule} />
        <BarButton icon={ArrowDownUp} title="SORT BY" onPress={openOrders} />
      </View>
      {list === 'MySaved' && (
        <DefaultButton style={styles.clean} onPress={() => void dispatch(cleanFavoritesInvalid())}>
          <Text style={styles.title}>REMOVE INVALID</Text>
        </DefaultButton>
      )}
      <SortBy sortByKey={list} active={isSorting} onClose={() => setIsSorting(false)} />
    </View>
  )
}

function BarButton({ icon, title, onPress }: { icon: VectorIcon; title: string; onPress: () => void }) {
  return (
    <DefaultButton style={styles.button} onPress={onPress}>
      <Vector icon={icon} size={pt(32)} color={COLORS.weightBlack} />
      <Text style={styles.title}>{title}</Text>
    </DefaultButton>
  )
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', height: pt(80), backgroundColor: COLORS.white, borderBottomWidth: pt(1) },
  inset: { marginHorizontal: pt(32), borderColor: COLORS.weightBlack },
  wide: { borderColor: COLORS.gray5 },
  buttons: { flexDirection: 'row', alignItems: 'center', width: '100%' },
  half: { width: '50%' },
  rule: { width: pt(1), height: pt(32), backgroundColor: COLORS.gray11 },
  button: {
    flex: 1,
    height: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: pt(12),
  },
  clean: { flex: 1, alignItems: 'flex-end', justifyContent: 'center', paddingRight: pt(32) },
  title: { ...FONTS.SFProText400, fontSize: pt(26), color: COLORS.weightBlack },
})
