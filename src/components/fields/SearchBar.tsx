import { getFocusedRouteNameFromRoute, useNavigation, useRoute } from '@react-navigation/native'
import Camera from 'lucide-react-native/icons/camera'
import CircleX from 'lucide-react-native/icons/circle-x'
import Search from 'lucide-react-native/icons/search'
import { useEffect, useRef } from 'react'
import { type StyleProp, StyleSheet, TextInput, type TextStyle, View, type ViewStyle } from 'react-native'
import { IconButton } from '@/components/buttons/IconButton'
import { useScreenStart } from '@/components/header/useScreenStart'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { trackClick } from '@/core/tracking/track'
import { fieldFrame } from '@/platform/input/fieldFocus'
import { setVisualSearchFrom } from '@/store/camera'
import { setSearchFocus } from '@/store/home'
import { type RootState, useAppDispatch, useAppSelector } from '@/store/rootStore'
import type { Navigation } from '@/types/routes'
import { SEARCH_PLACES } from './searchPlaces'

/** Screens whose search can also start from a photo, and where it then says that it comes from. */
const PHOTO_SEARCH_FROM: Record<string, RootState['camera']['visualSearchFrom'] | undefined> = {
  BioSearch: 'POST',
  KelpaStoreSearchHistory: 'PRODUCT',
  VisualSearchListForKelpaStore: '',
  CroppingImgs: '',
}

interface SearchBarProps {
  style?: StyleProp<ViewStyle>
  searchInputStyle?: StyleProp<TextStyle>
  searchIconImageStyle?: StyleProp<ViewStyle>
  placeholder?: string
  fontSize?: number
  /** "saved" clears without reporting it. */
  changeIcon?: 'saved'
}

/** The app's search field. What it searches depends on the screen that it stands on. */
export function SearchBar({
  style,
  searchInputStyle,
  searchIconImageStyle,
  placeholder = 'Search',
  fontSize = 16,
  changeIcon,
}: SearchBarProps) {
  const dispatch = useAppDispatch()
  const navigation = useNavigation<Navigation>()
  const route = useRoute()
  const screen = getFocusedRouteNameFromRoute(route) ?? route.name
  const place = SEARCH_PLACES[screen]
  const query = useAppSelector(place?.query ?? storeQuery)
  const input = useRef<TextInput>(null)
  const start = useScreenStart()

  const wantsFocus = useAppSelector(state => state.home.searchFocus)
  useEffect(() => {
    if (wantsFocus) input.current?.focus()
  }, [wantsFocus])
  useEffect(() => () => void dispatch(setSearchFocus(false)), [dispatch])

  function write(text: string) {
    if (!place) return
    dispatch(place.write(text))
    if (!text) place.emptied?.({ dispatch, navigation })
  }

  function submit() {
    input.current?.blur() // after a press on the magnifier a phone's keyboard would cover what is found
    dispatch(setSearchFocus(false))
    place?.submit({ query: query.trim(), dispatch, navigation })
  }

  function clear() {
    if (place?.clearEvent && changeIcon !== 'saved') trackClick(dispatch, place.clearEvent)
    write('')
  }

  const photoSearchFrom = PHOTO_SEARCH_FROM[screen]
  function searchByPhoto() {
    dispatch(setVisualSearchFrom(photoSearchFrom ?? ''))
    navigation.navigate('Cover')
  }

  return (
    <View {...fieldFrame} style={[styles.bar, style]}>
      <IconButton
        ref={start}
        accessibilityLabel="Search"
        type="image"
        source={Search}
        color={COLORS.gray14}
        style={[styles.search, searchIconImageStyle]}
        onPress={submit}
      />
      <TextInput
        ref={input}
        accessibilityLabel={placeholder}
        placeholder={placeholder}
        placeholderTextColor={COLORS.gray14}
        value={query}
        onChangeText={write}
        onSubmitEditing={submit}
        maxLength={place?.maxLength ?? 50}
        returnKeyType="search"
        autoCapitalize="none"
        autoCorrect={false} // brands are no words
        style={[styles.input, { fontSize }, searchInputStyle]}
      />
      {!!query && (
        <IconButton
          accessibilityLabel="Clear"
          type="image"
          source={CircleX}
          color={COLORS.gray14}
          style={styles.clear}
          onPress={clear}
        />
      )}
      {photoSearchFrom !== undefined && (
        <IconButton
          accessibilityLabel="Search by photo"
          type="image"
          source={Camera}
          style={styles.photo}
          onPress={searchByPhoto}
        />
      )}
    </View>
  )
}

const storeQuery = (state: RootState) => state.kelpaStore.kelpaStoreSearchProductListQuery

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    width: pt(622),
    height: pt(64),
    marginLeft: pt(30),
    paddingHorizontal: pt(16),
    backgroundColor: COLORS.gary2,
  },
  search: { width: pt(40), height: pt(40), marginRight: pt(10), backgroundColor: 'transparent' },
  input: { ...FONTS.SFProText400, flex: 1, minWidth: 0, height: '100%', padding: 0, color: COLORS.weightBlack },
  clear: { width: pt(36), height: pt(36), marginHorizontal: pt(12), backgroundColor: 'transparent' },
  photo: { width: pt(40), height: pt(40), backgroundColor: 'transparent' },
})
