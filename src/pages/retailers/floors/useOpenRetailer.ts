import { useNavigation } from '@react-navigation/native'
import { trackClick } from '@/core/tracking/track'
import { setCurrentSelectRetailer } from '@/store/retailers'
import { useAppDispatch } from '@/store/rootStore'
import type { RetailerCollectionEntry, RetailerFloor } from '@/types/floors'

/** Opens the shop of a retailer that a floor shows. */
export function useOpenRetailer(templateType: RetailerFloor['templateType'], title: string) {
  const navigation = useNavigation()
  const dispatch = useAppDispatch()

  return ({ rank, data: item }: RetailerCollectionEntry, index: number) => {
    const { domain, link } = item
    dispatch(setCurrentSelectRetailer({ item, index }))
    navigation.navigate('RetailersDetail')
    trackClick(dispatch, floorClick({ rank, template_type: templateType, title, domain, link }))
  }
}

export const floorClick = (eventData: object) => ({
  eventName: 'keyretailer_click',
  spmCurr: 'vavorudi.retailerhome',
  eventData,
})
