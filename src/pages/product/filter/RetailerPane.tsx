import { loadRetailers } from '@/actions/product/filterOptions'
import { pt } from '@/core/look/pt'
import { toggleRetailer } from '@/store/filterIndex'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import type { Retailer } from '@/types/product'
import { number_format } from '@/utils/money'
import { LetterPane } from './LetterPane'
import { LoadedPane } from './LoadedPane'
import { OptionRow } from './OptionRow'

export function RetailerPane() {
  const { RetailerList, fetchingRetailerList, RetailerListError } = useAppSelector(state => state.retailer)
  return (
    <LoadedPane
      isEmpty={!RetailerList.length}
      isLoading={fetchingRetailerList}
      hasFailed={RetailerListError}
      load={loadRetailers}
    >
      <LetterPane what="retailers" entries={RetailerList} rowHeight={pt(112)} renderRow={renderRetailer} />
    </LoadedPane>
  )
}

const renderRetailer = (retailer: Retailer) => <RetailerRow retailer={retailer} />

function RetailerRow({ retailer }: { retailer: Retailer }) {
  const { brandName, priority, isTop } = retailer
  const dispatch = useAppDispatch()
  const isChosen = useAppSelector(state => state.filterIndex.searchIndexParams.retailers.includes(brandName))
  const upTo = priority === 'LevelDefault' && !isTop ? '' : 'Up to '
  return (
    <OptionRow
      title={brandName}
      detail={`Commission rate:${upTo}${rateOf(retailer)}`}
      checked={isChosen}
      onPress={() => dispatch(toggleRetailer(brandName))}
    />
  )
}

function rateOf({ method, displayCommissionRate, currencySymbol }: Retailer) {
  const rate = number_format(displayCommissionRate, 2)
  return method === 'Percentage' ? `${rate}%` : method === 'Amount' ? `${currencySymbol} ${rate}` : '0'
}
