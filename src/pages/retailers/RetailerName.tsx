import { HeaderTitle } from '@/components/header/HeaderTitle'
import { useAppSelector } from '@/store/rootStore'

/** The title of the retailer that was chosen last. */
export function RetailerName() {
  return <HeaderTitle text={useAppSelector(state => state.retailers.currentSelectRetailer?.item?.brandName)} />
}
