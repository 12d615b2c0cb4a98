import { ScrollView } from 'react-native'
import { toggleDiscount } from '@/store/filterIndex'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { OptionRow } from './OptionRow'

/** In percent; a `max` of 0 is open. */
const DISCOUNTS = [
  { name: 'Up to 20%', min: 0, max: 20 },
  { name: '20% - 30%', min: 20, max: 30 },
  { name: '30% - 40%', min: 30, max: 40 },
  { name: '40% - 50%', min: 40, max: 50 },
  { name: '50% - 60%', min: 50, max: 60 },
  { name: '60% - 70%', min: 60, max: 70 },
  { name: '70% or more', min: 70, max: 0 },
]

export function DiscountPane() {
  const dispatch = useAppDispatch()
  const chosen = useAppSelector(state => state.filterIndex.searchIndexParams.discount)
  return (
    <ScrollView>
      {DISCOUNTS.map(({ name, ...range }) => (
        <OptionRow
          key={name}
          title={name}
          checked={chosen.some(({ min }) => min === range.min)}
          onPress={() => dispatch(toggleDiscount(range))}
        />
      ))}
    </ScrollView>
  )
}
