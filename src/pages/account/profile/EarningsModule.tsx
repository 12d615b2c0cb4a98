import { useNavigation } from '@react-navigation/native'
import { trackClick } from '@/core/tracking/track'
import { useAppDispatch } from '@/store/rootStore'
import { AccountRow } from './AccountRow'

export function EarningsModule() {
  const navigation = useNavigation()
  const dispatch = useAppDispatch()

  const open = () => {
    trackClick(dispatch, { eventName: 'psn_earn_click', spmCurr: 'vavorudi.psn.earn' })
    navigation.navigate('Earnings')
  }

  return <AccountRow label="My earnings" onPress={open} />
}
