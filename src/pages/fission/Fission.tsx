import { useFocusEffect, useNavigation } from '@react-navigation/native'
import ChevronLeft from 'lucide-react-native/icons/chevron-left'
import { type ComponentType, useCallback, useState } from 'react'
import { StatusBar, StyleSheet, Text, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { getRuntimeActivityStatus } from '@/actions/fission/fission'
import { IconButton } from '@/components/buttons/IconButton'
import { StandIn } from '@/components/screens/StandIn'
import { useInFront } from '@/components/screens/useInFront'
import { useVisit } from '@/components/screens/useVisit'
import { LoadingPage } from '@/components/waiting/LoadingPage'
import { OfflinePage } from '@/components/waiting/OfflinePage'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { clearPopInfo } from '@/store/activityPop'
import { cleanFissionData } from '@/store/fission'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { RUNTIME_STATUS } from '@/types/referralCodes'
import type { ScreenProps } from '@/types/routes'
import { Disciple, type PageProps } from './Disciple'
import { Master } from './Master'
import { Modal } from './popups/Modal'
import { RewardsToast } from './RewardsToast'

/** The referral programme, for those who invite and for those who were invited. */
export function Fission({ route }: ScreenProps<'Fission'>) {
  const { source = 'home', campaign = '' } = route.params ?? {}
  const dispatch = useAppDispatch()
  const isLoading = useAppSelector(state => state.fission.fetchingFissionInfo)
  const isCutOff = useAppSelector(({ fission }) => fission.runtimeStatus === 0 && fission.countdown < 0)
  const master = useAppSelector(state => state.fission.fissionInfo.master)
  useCampaign()

  if (isLoading || isCutOff || master === undefined) {
    const reload = () => void dispatch(getRuntimeActivityStatus())
    return <StandIn>{isCutOff && !isLoading ? <OfflinePage reload={reload} /> : <LoadingPage />}</StandIn>
  }

  return (
    <View style={styles.screen}>
      {master ? (
        <WithHeader key="inviter" Page={Master} source={source} sourceId={campaign} />
      ) : (
        <WithHeader key="invitee" Page={Disciple} source={source} sourceId={campaign} />
      )}
      <RewardsToast />
      {!master && <Modal />}
    </View>
  )
}

/** A page, and the header that comes once it is scrolled. */
function WithHeader({ Page, ...visit }: PageProps & { Page: ComponentType<PageProps> }) {
  const isInFront = useInFront()
  const [isScrolled, setScrolled] = useState(false)
  const follow = useCallback((offset: number) => setScrolled(offset > 0), [])
  return (
    <>
      {isInFront && <StatusBar animated barStyle={isScrolled ? 'dark-content' : 'light-content'} />}
      <Page {...visit} onPageScroll={follow} />
      {isScrolled && <StickyHeader />}
    </>
  )
}

/** Loads everything for whoever is signed in, forgets it at the end, and leaves when there is no campaign. */
function useCampaign() {
  const navigation = useNavigation()
  const dispatch = useAppDispatch()
  const hasCampaign = useAppSelector(state => state.fission.runtimeStatus !== RUNTIME_STATUS.NO_ACT)

  const open = useCallback(() => {
    dispatch(cleanFissionData())
    void dispatch(getRuntimeActivityStatus())
    return () => {
      dispatch(cleanFissionData())
      dispatch(clearPopInfo())
    }
  }, [dispatch])
  useVisit(open)

  useFocusEffect(
    useCallback(() => {
      if (!hasCampaign) navigation.goBack()
    }, [hasCampaign, navigation]),
  )
}

/** Comes once the banner with its own way back has begun to leave. */
function StickyHeader() {
  const navigation = useNavigation()
  const { top } = useSafeAreaInsets()
  return (
    <View style={[styles.header, { height: pt(88) + top, paddingTop: top }]}>
      <IconButton
        accessibilityLabel="Back"
        type="image"
        source={ChevronLeft}
        onPress={() => navigation.goBack()}
        style={styles.back}
      />
      <Text style={styles.title}>Reward Program</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  header: {
    position: 'absolute',
    top: 0,
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.white,
  },
  back: { position: 'absolute', left: pt(32), bottom: pt(24), width: pt(40), height: pt(40) },
  title: { ...FONTS.SFProText600, fontSize: pt(28), lineHeight: pt(36), color: COLORS.weightBlack },
})
