import ChevronDown from 'lucide-react-native/icons/chevron-down'
import { ImageTextButton } from '@/components/buttons/ImageTextButton'
import { trackClick } from '@/core/tracking/track'
import { useAppDispatch } from '@/store/rootStore'
import type { Retailer } from '@/types/product'
import { termsData } from '@/utils/retailerTerms'

interface CloseSheetButtonProps {
  title: string
  retailer?: Partial<Retailer>
  onPress: () => void
}

/** Ends a sheet about a retailer's shop. */
export function CloseSheetButton({ title, retailer, onPress }: CloseSheetButtonProps) {
  const dispatch = useAppDispatch()

  const close = () => {
    if (retailer) {
      const eventData = termsData(retailer)
      trackClick(dispatch, { eventName: 'retailer_hide_click', spmCurr: 'vavorudi.retailer_det.hide', eventData })
    }
    onPress()
  }

  return <ImageTextButton title={title} color="light" source={ChevronDown} iconPosition="right" onPress={close} />
}
