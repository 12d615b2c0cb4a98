import X from 'lucide-react-native/icons/x'
import { StyleSheet, Text, View } from 'react-native'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { IconButton } from '@/components/buttons/IconButton'
import { RadioMark } from '@/components/fields/RadioMark'
import { CActionSheet } from '@/components/overlays/CActionSheet'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { trackSortArea } from './listEvents'
import { isProductList, type SortByKey, sortOrders } from './sortOrders'

interface SortByProps {
  /** The list to sort, by the screen that shows it; or what else the sheet offers. */
  sortByKey: SortByKey
  active: boolean
  onClose: () => void
}

/** The sheet that puts a list in another order, or opens another category of the store. */
export function SortBy({ sortByKey, active, onClose }: SortByProps) {
  return (
    <CActionSheet
      id={sortByKey}
      accessibilityLabel="Sort by"
      showSheet={active}
      onClose={onClose}
      showModeRender={
        <>
          {sortByKey !== 'KELPA_STORE_SEARCH_HISTORY_CATEGORY' && <Title onClose={onClose} />}
          <Choices sortByKey={sortByKey} onClose={onClose} />
        </>
      }
    />
  )
}

function Title({ onClose }: Pick<SortByProps, 'onClose'>) {
  return (
    <View style={styles.header}>
      <Text accessibilityRole="header" style={styles.title}>
        SORT BY
      </Text>
      <IconButton accessibilityLabel="Close" type="image" source={X} style={styles.close} onPress={onClose} />
    </View>
  )
}

function Choices({ sortByKey, onClose }: Omit<SortByProps, 'active'>) {
  const dispatch = useAppDispatch()
  const { choices, chosen, choose } = sortOrders(sortByKey)
  const rows = useAppSelector(choices)
  const inForce = useAppSelector(chosen)

  const press = (value: string) => {
    if (isProductList(sortByKey)) dispatch(trackSortArea(sortByKey, value))
    dispatch(choose(value))
    onClose()
  }

  return (
    <View accessibilityRole="radiogroup" accessibilityLabel="Sort by">
      {rows.map(({ value, label }) => (
        <DefaultButton
          key={value}
          accessibilityRole="radio"
          aria-checked={value === inForce}
          style={styles.row}
          onPress={() => press(value)}
        >
          <Text style={[styles.label, value === inForce && styles.chosen]}>{label}</Text>
          <RadioMark checked={value === inForce} />
        </DefaultButton>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: pt(88),
    paddingHorizontal: pt(32),
  },
  title: { ...FONTS.SFProText600, fontSize: pt(32), color: COLORS.weightBlack },
  close: { width: pt(40), height: pt(40) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: pt(88),
    paddingHorizontal: pt(32),
  },
  label: { ...FONTS.SFProText300, fontSize: pt(28), color: COLORS.weightBlack },
  chosen: FONTS.SFProText600,
})
