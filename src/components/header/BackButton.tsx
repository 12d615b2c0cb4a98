import { useNavigation } from '@react-navigation/native'
import ChevronLeft from 'lucide-react-native/icons/chevron-left'
import { trackClick } from '@/core/tracking/track'
import { useAppDispatch } from '@/store/rootStore'
import type { TrackEvent } from '@/types/tracking'
import type { VectorIcon } from '@/types/vectorIcon'
import { HeaderIcon } from './HeaderIcon'

interface BackButtonProps extends Partial<TrackEvent> {
  icon?: VectorIcon
  label?: string
}

/** Goes back one screen, and reports it when it is given an event. */
export function BackButton({ icon = ChevronLeft, label = 'Back', eventName, spmCurr }: BackButtonProps) {
  const navigation = useNavigation()
  const dispatch = useAppDispatch()

  const leave = () => {
    if (eventName !== undefined && spmCurr !== undefined) trackClick(dispatch, { eventName, spmCurr })
    navigation.goBack()
  }

  return <HeaderIcon icon={icon} label={label} onPress={leave} />
}
