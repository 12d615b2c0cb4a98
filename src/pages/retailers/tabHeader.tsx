import { useNavigation } from '@react-navigation/native'
import Search from 'lucide-react-native/icons/search'
import { StyleSheet, Text } from 'react-native'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { useScreenStart } from '@/components/header/useScreenStart'
import { Icon } from '@/components/pictures/Icon'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { trackClick } from '@/core/tracking/track'
import { setSearchFocus } from '@/store/home'
import { useAppDispatch } from '@/store/rootStore'

export function AllRetailers() {
  const navigation = useNavigation()
  const dispatch = useAppDispatch()

  const openList = () => {
    navigation.navigate('Retailers')
    trackClick(dispatch, { eventName: 'allretailer_click', spmCurr: 'vavorudi.retailerhome' })
  }

  return (
    <DefaultButton accessibilityLabel="All retailers" onPress={openList} hitSlop={15}>
      <Text style={styles.all}>All</Text>
    </DefaultButton>
  )
}

/** Looks like a search field; the search itself has a screen of its own. */
export function RetailerSearch() {
  const start = useScreenStart()
  const navigation = useNavigation()
  const dispatch = useAppDispatch()

  const openSearch = () => {
    dispatch(setSearchFocus(true))
    navigation.navigate('RetailersSearch')
  }

  return (
    <DefaultButton ref={start} onPress={openSearch} activeOpacity={1} style={styles.search}>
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
