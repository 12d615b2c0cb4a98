import { useNavigation } from '@react-navigation/native'
import Heart from 'lucide-react-native/icons/heart'
import Search from 'lucide-react-native/icons/search'
import { StyleSheet, Text } from 'react-native'
import { reactAllDataNotCategory, reactComponentsAllData } from '@/actions/product/filterIndex'
import { getRetailersList } from '@/actions/retailers/retailers'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { HeaderIcon } from '@/components/header/HeaderIcon'
import { HeaderTitle } from '@/components/header/HeaderTitle'
import type { NavBarConfig } from '@/components/header/NavBarConfig'
import { Icon } from '@/components/pictures/Icon'
import { Logo } from '@/components/pictures/Logo'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { trackClick } from '@/core/tracking/track'
import { setSearchFocus } from '@/store/home'
import { resetRetailersList } from '@/store/retailers'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { isSignedIn, setSignInJumpTo } from '@/store/userInfo'
import type { TabRoutes } from '@/types/routes'

/** The tabs' headers; Home draws its own. */
export const tabHeaders: Partial<Record<keyof TabRoutes, NavBarConfig>> = {
  BIO: { middle: <Logo /> },
  Data: { middle: <HeaderTitle display text="INSIGHTS" /> },
  Product: { middle: <HeaderTitle display text="KELPA STORE" />, right: <StoreButtons /> },
  Retailers: { left: <AllRetailers />, middle: <RetailerSearch />, right: null },
}

function StoreButtons() {
  const navigation = useNavigation()
  const dispatch = useAppDispatch()
  const hasAccount = useAppSelector(state => isSignedIn(state.userInfo.loginStatus))

  const openSearch = () => {
    void dispatch(reactAllDataNotCategory())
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
    void dispatch(reactComponentsAllData())
    navigation.navigate('MySaved')
  }

  return (
    <>
      <HeaderIcon icon={Search} label="Search" onPress={openSearch} />
      <HeaderIcon icon={Heart} label="My saved" onPress={openSaved} />
    </>
  )
}

function AllRetailers() {
  const navigation = useNavigation()
  const dispatch = useAppDispatch()

  const openList = () => {
    dispatch(resetRetailersList())
    void dispatch(getRetailersList())
    navigation.navigate('Retailers')
    trackClick(dispatch, { eventName: 'allretailer_click', spmCurr: 'vavorudi.retailerhome' })
  }

  return (
    <DefaultButton onPress={openList} hitSlop={15}>
      <Text style={styles.all}>All</Text>
    </DefaultButton>
  )
}

/** Looks like a search field; the search itself has a screen of its own. */
function RetailerSearch() {
  const navigation = useNavigation()
  const dispatch = useAppDispatch()

  const openSearch = () => {
    dispatch(setSearchFocus(true))
    navigation.navigate('RetailersSearch')
  }

  return (
    <DefaultButton onPress={openSearch} activeOpacity={1} style={styles.search}>
      <Icon type="image" source={Search} style={styles.searchIcon} color={COLORS.gray14} />
      <Text style={styles.searchText}>Search</Text>
    </DefaultButton>
  )
}

const styles = StyleSheet.create({
  all: { ...FONTS.SFProText500, fontSize: pt(28), color: COLORS.weightBlack },
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    width: pt(622),
    height: pt(64),
    paddingHorizontal: pt(24),
    borderRadius: pt(4),
    backgroundColor: COLORS.gary2,
  },
  searchIcon: { width: pt(40), height: pt(40) },
  // Darker than the field's own placeholder, to be readable.
  searchText: {
    ...FONTS.SFProText400,
    marginLeft: pt(20),
    fontSize: pt(28),
    lineHeight: pt(36),
    letterSpacing: pt(-0.8),
    color: COLORS.gray14,
  },
})
