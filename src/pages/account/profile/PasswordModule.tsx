import { useNavigation } from '@react-navigation/native'
import { showMention } from '@/core/messages/showMention'
import { trackClick } from '@/core/tracking/track'
import { useAppDispatch } from '@/store/rootStore'
import { AccountRow } from './AccountRow'

export function PasswordModule() {
  const navigation = useNavigation()
  const dispatch = useAppDispatch()

  const onsuccess = (status: number) => {
    if (status === 200) void dispatch(showMention({ mentionText: "You've updated your password." }))
  }

  const open = () => {
    trackClick(dispatch, { eventName: 'change_paw_click', spmCurr: 'vavorudi.psn.cpw' })
    navigation.navigate('ProfilePwd', { onsuccess })
  }

  return <AccountRow label="Change your password" onPress={open} />
}
