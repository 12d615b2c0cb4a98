import { trackClick, trackPageLoad, trackStay } from '@/core/tracking/track'
import type { AppDispatch, RootState } from '@/store/rootStore'
import { setLocallastpvid, setLocalpvid } from '@/store/trackUtil'
import { LOGIN_STATUS } from '@/store/userInfo'
import { randomString } from '@/utils/randomString'
import { trackConstants } from './trackConstants'

/** Reports the page left, the page entered and, between two tabs, the switch. */
export const trackRouteChange =
  (left: string, entered: string, leftWith?: object) => (dispatch: AppDispatch, getState: () => RootState) => {
    if (left === entered) return
    const state = getState()
    dispatch(setLocallastpvid(state.trackUtil.localpvid))
    dispatch(setLocalpvid(randomString()))

    const { stayOnEvent, stayData } = trackConstants[trackedName(left, state)] ?? {}
    if (stayOnEvent) trackStay(dispatch, { ...stayOnEvent, eventData: stayData?.(leftWith) })
    const pageView = trackConstants[trackedName(entered, state)]?.pageEvent
    if (pageView) trackPageLoad(dispatch, pageView)
    const tabSwitch = tabSwitchEvent(left, entered, state)
    if (tabSwitch) trackClick(dispatch, tabSwitch)
  }

/** The BIO tab of somebody without a page of their own is the template picker. */
function trackedName(route: string, { editor, userInfo }: RootState) {
  const hasTemplate = userInfo.loginStatus !== LOGIN_STATUS.ANONYMOUS && editor.myTemplateData.data?.length
  return route === 'BIO' && !hasTemplate ? 'StartTemplate' : route
}

/** What a switch calls the tab that it leaves (`code`) and the one that it enters (`word`). */
const TABS: Record<string, { code: string; word: string } | undefined> = {
  Home: { code: 'homepage', word: 'home' },
  Product: { code: 'product', word: 'product' },
  Retailers: { code: 'retailer', word: 'retailer' },
  BIO: { code: 'bioi', word: 'bio' },
  Data: { code: 'data', word: 'data' },
}

function tabSwitchEvent(left: string, entered: string, { editor, userInfo }: RootState) {
  const from = TABS[left]
  const to = TABS[entered]
  if (!from || !to) return undefined
  const isPicker = left === 'BIO' && !userInfo.userInfoData.data && !editor.myTemplateData.data?.length
  return {
    eventName: `${to.word}_click`,
    spmCurr: `vavorudi.${isPicker ? 'st' : from.code}.nav.${to.word}`,
    eventData: {},
  }
}
