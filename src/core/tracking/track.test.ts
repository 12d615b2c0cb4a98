import { rootStore } from '@/store/rootStore'
import { setTrackData } from '@/store/track'
import { setLocalpvid, setLocalTrackDta } from '@/store/trackUtil'
import { setUserInfo } from '@/store/userInfo'
import { trackClick, trackPageExposure, trackPageLoad, trackStay } from './track'

const { dispatch, getState } = rootStore
const START = new Date('2026-03-01T12:00:00Z').getTime()
const HALF_AN_HOUR = 30 * 60 * 1000
const page = { eventName: 'home_pv', spmCurr: 'vavorudi.home' }
const click = { eventName: 'tap', spmCurr: 'vavorudi.home.tap' }

/** What was noted, in the order of the service's own fields. */
const noted = () =>
  getState().track.trackData.map(({ event_info, source_info, time_info, user_info }) => ({
    ...event_info,
    ...source_info,
    ...time_info,
    ...user_info,
  }))

const after = (pause: number) => jest.setSystemTime(Date.now() + pause)

beforeEach(() => {
  jest.useFakeTimers({ now: START })
  dispatch(setLocalTrackDta({}))
  dispatch(setTrackData([]))
})

test('the first event opens a session and is not counted', () => {
  trackClick(dispatch, click)
  trackClick(dispatch, click)
  trackClick(dispatch, click)

  expect(noted()).toMatchObject([
    { v_num: 1, s_clk: 0, spm_ref: '', last_vt: String(START), event_data: '""' },
    { v_num: 1, s_clk: 1, spm_ref: '' },
    { v_num: 1, s_clk: 2, spm_ref: 'vavorudi.home.tap' },
  ])
  expect(new Set(noted().map(event => event.session_id)).size).toBe(1)
})

test('a page view opens a new session only when it comes more than half an hour after the last one', () => {
  trackPageLoad(dispatch, page)
  trackPageExposure(dispatch, click)
  after(HALF_AN_HOUR)
  trackPageLoad(dispatch, page)
  after(HALF_AN_HOUR + 1)
  trackClick(dispatch, click)
  trackPageLoad(dispatch, page)
  trackStay(dispatch, page)

  const [first, , second, late, third, stay] = noted()
  expect(second).toMatchObject({ session_id: first?.session_id, v_num: 2, last_vt: START + HALF_AN_HOUR })
  expect(late).toMatchObject({ session_id: first?.session_id, s_clk: 1 })
  expect(third).toMatchObject({ v_num: 1, s_clk: 0, spm_ref: '', last_vt: String(Date.now()) })
  expect(third?.session_id).not.toBe(first?.session_id)
  expect(stay).toMatchObject({ session_id: third?.session_id, spm_ref: click.spmCurr, last_vt: Date.now() })
})

test('a stay tells how long the page was there', () => {
  trackPageLoad(dispatch, page)
  after(4000)
  trackStay(dispatch, { ...page, eventData: { lesson: 'l1' } })

  expect(JSON.parse(noted()[1]?.event_data ?? '')).toEqual({ lesson: 'l1', stay_time: 4000 })
})

test('an event keeps the page and the creator of its moment', () => {
  dispatch(setLocalpvid('first-page'))
  dispatch(setUserInfo({ data: { id: 'u-ana' } as never }))
  trackClick(dispatch, click)
  dispatch(setLocalpvid('second-page'))
  dispatch(setUserInfo({}))
  trackClick(dispatch, click)

  expect(noted()).toMatchObject([
    { pvid: 'first-page', creator_id: 'u-ana' },
    { pvid: 'second-page', creator_id: '' },
  ])
})

test('data that cannot be sent never reaches the screen as an error', () => {
  const loop: { self?: object } = {}
  loop.self = loop

  trackClick(dispatch, { ...click, eventData: loop })

  expect(noted()).toEqual([])
})
