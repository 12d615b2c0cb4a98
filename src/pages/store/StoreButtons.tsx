import { useNavigation } from '@react-navigation/native'
import Heart from 'lucide-react-native/icons/heart'
import Search from 'lucide-react-native/icons/search'
import { HeaderIcon } from '@/components/header/HeaderIcon'
import { trackClick } from '@/core/tracking/track'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { isSignedIn, setSignInJumpTo } from '@/store/userInfo'

/** The ways from the store's tab to its search and to what was saved. */
export function StoreButtons() {
  const navigation = useNavigation()
  const dispatch = useAppDispatch()
  const hasAccount = useAppSelector(state => isSignedIn(state.userInfo.loginStatus))

  const openSearch = () => {
    trackClick(dispatch, { eventName: 'store_search_click', spmCurr: 'vavorudi.store.seach' })
    navigation.navigate('KelpaStoreSearchHistory')
  }

  const openSaved = () => {
    if (!hasAccount) {
      dispatch(setSignInJumpTo('MySaved'))
      navigation.navigate('SignIn')
      return
    }
    trackClick(dispatch, { eventName: 'store_saved_click', spmCurr: 'vavorudi.store.saved' })
    navigation.navigate('MySaved')
  }

  return (
    <>
      <HeaderIcon icon={Search} label="Search" onPress={openSearch} />
      <HeaderIcon icon={Heart} label="My saved" onPress={openSaved} />
    </>
  )
}
