import { ChoiceSheet } from '@/components/overlays/ChoiceSheet'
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
  const dispatch = useAppDispatch()
  const { choices, chosen, choose } = sortOrders(sortByKey)

  return (
    <ChoiceSheet
      id={sortByKey}
      isOpen={active}
      title="SORT BY"
      isTitleHidden={sortByKey === 'KELPA_STORE_SEARCH_HISTORY_CATEGORY'}
      choices={useAppSelector(choices)}
      chosen={useAppSelector(chosen)}
      onChoose={({ value }) => {
        if (isProductList(sortByKey)) dispatch(trackSortArea(sortByKey, value))
        dispatch(choose(value))
      }}
      onClose={onClose}
    />
  )
}
