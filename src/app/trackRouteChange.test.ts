import { setMyTemplateData } from '@/store/editor'
import { rootStore } from '@/store/rootStore'
import { setTrackData } from '@/store/track'
import { setLocalpvid, setLocalTrackDta } from '@/store/trackUtil'
import { type LoginStatus, setLoginStatus, setUserInfo } from '@/store/userInfo'
import type { BioTemplate } from '@/types/template'
import { trackRouteChange } from './trackRouteChange'

const { dispatch, getState } = rootStore

interface Visitor {
  status: LoginStatus
  templates?: number
}

const guest: Visitor = { status: 'ANONYMOUS' }
const creator: Visitor = { status: 'USERNAME_SIGN_IN', templates: 1 }
const newCreator: Visitor = { status: 'USERNAME_SIGN_IN' }

function reported(left: string, entered: string, { status, templates = 0 }: Visitor) {
  dispatch(setLoginStatus(status))
  dispatch(setUserInfo(status === 'ANONYMOUS' ? {} : { data: { id: 'u-ana' } as never }))
  dispatch(setMyTemplateData({ data: Array(templates).fill({} as BioTemplate) }))
  dispatch(setTrackData([]))
  dispatch(trackRouteChange(left, entered))
  return getState().track.trackData.map(({ event_info }) => `${event_info.event_name} ${event_info.spm_curr}`)
}

test.each([
  [
    'Home',
    'BIO',
    guest,
    ['bounce_homepage vavorudi.homepage', 'fir_sel_tpl_pv vavorudi.st', 'bio_click vavorudi.homepage.nav.bio'],
  ],
  ['BIO', 'Home', guest, ['bounce_st vavorudi.st', 'home_click vavorudi.st.nav.home']],
  ['BIO', 'Home', newCreator, ['bounce_st vavorudi.st', 'home_click vavorudi.bioi.nav.home']],
  ['BIO', 'Data', creator, ['bounce_bioi vavorudi.bioi', 'data_pv vavorudi.data', 'data_click vavorudi.bioi.nav.data']],
  ['Home', 'MySaved', creator, ['bounce_homepage vavorudi.homepage']],
  ['MySaved', 'MySaved', creator, []],
])('%s to %s reports the stay, the page view and the switch, in this order', (left, entered, visitor, events) => {
  expect(reported(left, entered, visitor)).toEqual(events)
})

test('the stay belongs to the page left, the page view to the page entered', () => {
  dispatch(setLocalTrackDta({}))
  dispatch(setLocalpvid('home-view'))
  reported('Home', 'Data', creator)

  const [stay, view] = getState().track.trackData.map(({ event_info }) => event_info.pvid)
  expect(stay).toBe('home-view')
  expect(view).toBe(getState().trackUtil.localpvid)
  expect(view).toHaveLength(32)
})
