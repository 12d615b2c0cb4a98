import { useNavigation } from '@react-navigation/native'
import { useRef, useState } from 'react'
import { KeyboardAvoidingView, Platform, ScrollView, StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { KelpaRefreshControl } from '@/components/lists/KelpaRefreshControl'
import { AfterFirstPicture } from '@/components/screens/AfterFirstPicture'
import { lazyPart } from '@/components/screens/lazyPart'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { isSignedIn } from '@/store/userInfo'
import type { RootNavigation } from '@/types/routes'
import { BioCard } from './BioCard'
import { Bootcamp } from './Bootcamp'
import { Earnings } from './Earnings'
import { HomeNav } from './HomeNav'
import { Insights } from './Insights'
import { refreshHome } from './loadHome'
import { TaxPop } from './TaxPop'
import { useAppEntry } from './useAppEntry'
import { useGuestSession } from './useGuestSession'
import { useHomeLife } from './useHomeLife'

// Below the edge of the screen.
const KelpaLink = lazyPart(() => import('./KelpaLink').then(m => m.KelpaLink))
const VisualSearch = lazyPart(() => import('./VisualSearch').then(m => m.VisualSearch))

/** The first screen. It stays mounted below all others, so what lasts as long as the app hangs on it. */
export function Home() {
  const root = useNavigation().getParent<RootNavigation>()
  const dispatch = useAppDispatch()
  const { top } = useSafeAreaInsets()
  const isRefreshing = useAppSelector(
    ({ home, editor, userInfo }) =>
      home.fetchHomeDataFetching || (!isSignedIn(userInfo.loginStatus) && editor.fetchingMyTemplateDetail),
  )
  const cards = useRef<ScrollView>(null)
  const [pulls, setPulls] = useState(0)
  const isStart = useHomeLife(root)
  useGuestSession()
  useAppEntry(root)

  const refresh = () => {
    setPulls(pulls + 1)
    dispatch(refreshHome())
  }

  return (
    // in place of RoomBelowScroll, whose animation the first screen would have to wait for
    <KeyboardAvoidingView
      enabled={Platform.OS === 'android'} // iOS scrolls the field in use above the keyboard by itself
      behavior="padding"
      style={[styles.page, { paddingTop: Math.max(top, pt(40)) }]}
    >
      <HomeNav />
      <ScrollView
        ref={cards}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        contentContainerStyle={styles.cards}
        refreshControl={<KelpaRefreshControl isRefreshing={isRefreshing} onRefresh={refresh} />}
      >
        <BioCard />
        <Earnings isStart={isStart} />
        <Insights isStart={isStart} />
        <Bootcamp />
        <AfterFirstPicture>
          <KelpaLink key={pulls} onHiddenAnswer={() => cards.current?.scrollToEnd()} />
          <VisualSearch />
        </AfterFirstPicture>
      </ScrollView>
      <TaxPop />
    </KeyboardAvoidingView>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  cards: { paddingBottom: pt(60) },
})
