import { AxiosError, type AxiosResponse } from 'axios'
import { _post } from '@/core/client/client'
import { trackClick } from '@/core/tracking/track'
import { rootStore } from '@/store/rootStore'
import { setTrackData } from '@/store/track'
import { resetListTrackMapAndPending, setLocalTrackDta } from '@/store/trackUtil'
import { setLoginStatus } from '@/store/userInfo'
import type { TrackEntry } from '@/types/tracking'
import { RequestError } from '@/utils/RequestError'
import { postTagsMobileEvent, trackBatchClick } from './track'
import { setListTrackMap } from './trackList'
import { postPushInfoTrackMobileBatch, setPushInfoTrackPendingAsync } from './trackPush'

jest.mock('@/core/client/client', () => ({ _post: jest.fn() }))
jest.mock('@/core/tracking/trackDevice', () => ({ getDeviceInfo: async () => ({ ip: '203.0.113.7' }) }))

const { dispatch, getState } = rootStore
const service = jest.mocked(_post)

const click = (eventName: string) => ({ eventName, spmCurr: `vavorudi.${eventName}` })
const row = (viewableItemKey: string) => ({ ...click(`row-${viewableItemKey}`), viewableItemKey })
const deliver = () => dispatch(postTagsMobileEvent())

/** Names of the events in each delivery. */
const deliveries = () =>
  service.mock.calls.map(([body]) => (body.event as TrackEntry[]).map(({ event_info }) => event_info.event_name))

/** The service answers when told to. */
function lateAnswer() {
  let answer = () => {}
  service.mockReturnValueOnce(
    new Promise(resolve => {
      answer = () => resolve({} as never)
    }),
  )
  return () => answer()
}

beforeEach(() => {
  service.mockReset().mockResolvedValue({} as never)
  dispatch(setTrackData([]))
  dispatch(setLocalTrackDta({}))
  dispatch(resetListTrackMapAndPending())
})

test('nothing noted, nothing sent', async () => {
  await deliver()
  expect(service).not.toHaveBeenCalled()
})

test('what a service away for a while has missed comes with the next delivery, in order', async () => {
  service.mockRejectedValueOnce(new RequestError('offline')).mockRejectedValueOnce(new RequestError('refused'))
  trackClick(dispatch, click('first'))
  await deliver()
  trackClick(dispatch, click('second'))
  await deliver()
  await deliver()
  await deliver()

  expect(deliveries()).toEqual([['first'], ['first', 'second'], ['first', 'second']])
})

test('a service that refuses is asked ever less often, and gets the newest thousand in small parts', async () => {
  const clock = jest.spyOn(Date, 'now')
  for (let number = 1; number <= 1100; number++) trackClick(dispatch, click(`${number}`))
  service.mockRejectedValue(new AxiosError('refused', '', undefined, undefined, { status: 400 } as AxiosResponse))
  const start = Date.now()
  for (let halfMinute = 0; halfMinute < 40; halfMinute++) {
    clock.mockReturnValue(start + halfMinute * 30_000)
    await deliver()
  }
  expect(service).toHaveBeenCalledTimes(5)

  service.mockReset().mockResolvedValue({} as never)
  clock.mockReturnValue(start + 3_600_000)
  for (let part = 0; part < 11; part++) await deliver()
  clock.mockRestore()
  expect(deliveries().map(({ length }) => length)).toEqual(Array(10).fill(100))
  expect(deliveries().flat().at(0)).toBe('101')
})

test('a late answer holds back the next delivery and takes away only what it answers for', async () => {
  const answer = lateAnswer()
  trackClick(dispatch, click('first'))
  dispatch(setListTrackMap({ path: 'Product', data: [row('a')] }))
  const slow = deliver()
  trackClick(dispatch, click('meanwhile'))
  dispatch(setListTrackMap({ path: 'Product', data: [row('b')] }))
  await deliver()
  await new Promise(setImmediate)
  answer()
  await slow
  await deliver()

  expect(deliveries()).toEqual([
    ['first', 'row-a'],
    ['meanwhile', 'row-b'],
  ])
})

test('a row is reported once until its list opens again', async () => {
  dispatch(setListTrackMap({ path: 'Product', data: [row('a'), row('a')] }))
  await deliver()
  dispatch(setListTrackMap({ path: 'Product', data: [row('a')] }))
  await deliver()
  dispatch(resetListTrackMapAndPending())
  dispatch(setListTrackMap({ path: 'Product', data: [row('a')] }))
  await deliver()

  expect(deliveries()).toEqual([['row-a'], ['row-a']])
})

test('ticked rows are reported at once, as clicks of one request', async () => {
  await trackBatchClick(dispatch, [click('a'), click('b'), click('c')])

  expect(service).toHaveBeenCalledTimes(1)
  expect(service.mock.calls[0]?.[0]).toMatchObject({
    apiUrl: '/infra/v1/tags/mobile/batch',
    device_info: { ip: '203.0.113.7' },
    event_info: [{ event_name: 'a' }, { event_name: 'b', s_clk: 1 }, { event_name: 'c', s_clk: 2 }],
  })
  expect(getState().track.trackData).toEqual([])
})

test('opened notifications wait for somebody to report for, then go together', () => {
  const open = (message_id: string) => {
    dispatch(setPushInfoTrackPendingAsync({ message_id, send_title: 'Sale', send_content: 'Today' }))
    dispatch(postPushInfoTrackMobileBatch({ eventName: 'push_sale' }))
  }
  dispatch(setLoginStatus('NONE'))
  open('m1')
  open('m1')
  expect(getState().track.trackData).toEqual([])

  dispatch(setLoginStatus('ANONYMOUS'))
  open('m2')
  open('m3')

  const reported = getState().track.trackData.map(({ event_info }) => JSON.parse(event_info.event_data))
  expect(reported).toMatchObject([[{ message_id: 'm1' }, { message_id: 'm2' }], [{ message_id: 'm3' }]])
})
