import { useNavigation } from '@react-navigation/native'
import CircleUserRound from 'lucide-react-native/icons/circle-user-round'
import Search from 'lucide-react-native/icons/search'
import { StyleSheet, View } from 'react-native'
import { IconButton } from '@/components/buttons/IconButton'
import { ImageTextButton } from '@/components/buttons/ImageTextButton'
import { useScreenStart } from '@/components/header/useScreenStart'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { trackClick } from '@/core/tracking/track'
import { setSearchFocus } from '@/store/home'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { isSignedIn } from '@/store/userInfo'

/** Home's own header: the way to the account and to the store's search. */
export function HomeNav() {
  const navigation = useNavigation()
  const dispatch = useAppDispatch()
  const start = useScreenStart()
  const hasAccount = useAppSelector(state => isSignedIn(state.userInfo.loginStatus))

  const openAccount = () => {
    trackClick(dispatch, { eventName: 'homepage_my_account_click', spmCurr: 'vavorudi.homepage.account' })
    navigation.navigate(hasAccount ? 'Profile' : 'SignIn')
  }

  const openSearch = () => {
    trackClick(dispatch, { eventName: 'homepage_search_click', spmCurr: 'vavorudi.homepage.search' })
    dispatch(setSearchFocus(true))
    navigation.navigate('KelpaStoreSearchHistory')
  }

  return (
    <View style={styles.bar}>
      <IconButton
        ref={start}
        type="image"
        source={CircleUserRound}
        style={styles.account}
        onPress={openAccount}
        accessibilityLabel={hasAccount ? 'My account' : 'Sign in'}
      />
      <ImageTextButton
        title="Search products in KELPA store"
        source={Search}
        color="light"
        onPress={openSearch}
        style={styles.search}
        iconStyle={styles.searchIcon}
        textStyle={styles.searchText}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: pt(14),
    paddingHorizontal: pt(32),
  },
  account: { width: pt(48), height: pt(48) },
  search: {
    justifyContent: 'flex-start',
    width: pt(614),
    height: pt(64),
    paddingLeft: pt(14),
    borderWidth: 0,
    borderRadius: pt(8),
    backgroundColor: COLORS.gary2,
  },
  searchIcon: { marginRight: pt(10) },
  // Darker than the grey of other placeholders, to be readable.
  searchText: { ...FONTS.SFProText400, fontSize: pt(28), lineHeight: pt(40), color: COLORS.gray14 },
})
