import RotateCw from 'lucide-react-native/icons/rotate-cw'
import { trackClick } from '@/core/tracking/track'
import { refreshConvertWebview } from '@/store/convert'
import { useAppDispatch } from '@/store/rootStore'
import { HeaderIcon } from './HeaderIcon'

/** Loads the open shop page again. */
export function RefreshButton() {
  const dispatch = useAppDispatch()

  const refresh = () => {
    trackClick(dispatch, { eventName: 'refresh_retailer_detailer', spmCurr: 'vavorudi.retailer_det.refresh' })
    dispatch(refreshConvertWebview(true))
  }

  return <HeaderIcon icon={RotateCw} label="Refresh" onPress={refresh} />
}
