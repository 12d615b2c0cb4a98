import { useEffect, useRef } from 'react'
import { Platform, StyleSheet, View } from 'react-native'
import { chooseTab, closeActivity, openActivity } from '@/actions/store/activity'
import { SearchEmpty } from '@/components/products/SearchEmpty'
import { useInFront } from '@/components/screens/useInFront'
import { fetchSoon } from '@/components/screens/useLoaded'
import { ActionBarPlus } from '@/components/tabs/ActionBarPlus'
import { Pager, type PagerHandle } from '@/components/tabs/Pager'
import { LoadingPage } from '@/components/waiting/LoadingPage'
import { OfflinePage } from '@/components/waiting/OfflinePage'
import { COLORS, SIZES } from '@/core/look/styles'
import { loadProductDetail } from '@/pages/store/detail/loadProductDetail'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { isSignedIn } from '@/store/userInfo'
import type { ActivityTab } from '@/types/floors'
import type { ScreenProps } from '@/types/routes'
import { SecondList } from './SecondList'

fetchSoon(loadProductDetail)

/** The products of a campaign, in the tabs that the store's editors gave it. */
export function ProductSecond({ route }: ScreenProps<'ProductSecond'>) {
  const { activityId = '', title } = route.params ?? {}
  const campaign = { id: activityId, title: title || 'KELPA STORE' }
  useActivity(activityId)
  return (
    <View style={styles.page}>
      {activityId ? <Content campaign={campaign} /> : <SearchEmpty emtyAddredss="Products" />}
    </View>
  )
}

/** Loads the campaign when it opens, anew for a guest who signs in, and again when another campaign lay above it. */
function useActivity(activityId: string) {
  const dispatch = useAppDispatch()
  const isInFront = useInFront()
  const isOpen = useAppSelector(state => state.kelpaStore.activityId === activityId)
  const hasAccount = useAppSelector(state => isSignedIn(state.userInfo.loginStatus))
  const loaded = useRef('')

  useEffect(() => {
    const wanted = `${hasAccount} ${activityId}`
    if (!activityId || !isInFront || (isOpen && loaded.current === wanted)) return
    loaded.current = wanted
    dispatch(openActivity(activityId))
  }, [activityId, isInFront, isOpen, hasAccount, dispatch])

  useEffect(() => () => dispatch(closeActivity(activityId)), [activityId, dispatch])
}

interface Campaign {
  id: string
  title: string
}

function Content({ campaign }: { campaign: Campaign }) {
  const dispatch = useAppDispatch()
  const tabs = useAppSelector(state => state.kelpaStore.secondeTabs)
  const isDone = useAppSelector(state => state.kelpaStore.secondeTabsDone)
  const hasFailed = useAppSelector(state => state.kelpaStore.secondeTabsError)
  const [first] = tabs

  if (hasFailed) {
    return <OfflinePage reload={() => dispatch(openActivity(campaign.id))} />
  }
  if (!isDone) return <LoadingPage />
  if (!first) return <SearchEmpty emtyAddredss="Products" />
  if (tabs.length > 1) return <Tabs campaign={campaign} tabs={tabs} />
  return (
    <>
      <View style={styles.divider} />
      <SecondList campaign={campaign} tab={first} />
    </>
  )
}

function Tabs({ campaign, tabs }: { campaign: Campaign; tabs: ActivityTab[] }) {
  const dispatch = useAppDispatch()
  const shown = useAppSelector(state => state.kelpaStore.tabId)
  const pager = useRef<PagerHandle>(null)
  const choose = (index: number) => {
    const tab = tabs[index]
    if (tab) dispatch(chooseTab(tab.id))
  }
  return (
    <>
      <ActionBarPlus
        isPacked
        data={tabs.map(({ id, title }) => ({ name: title, selected: id === shown }))}
        onSelected={(_, index) => {
          choose(index)
          pager.current?.goTo(index)
        }}
      />
      <Pager ref={pager} width={SIZES.width} locked={Platform.OS !== 'ios'} onIndexChange={choose}>
        {tabs.map(tab => (
          <SecondList key={tab.id} campaign={campaign} tab={tab} />
        ))}
      </Pager>
    </>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  divider: { height: 2, backgroundColor: COLORS.gray5 },
})
