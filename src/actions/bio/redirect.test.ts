/*
 * Checks the status kept with a redirection: it survives a lost answer, and it follows the clock
 * while the editor is open.
 */
import { _get, _post } from '@/core/client/client'
import { rootStore } from '@/store/rootStore'
import { REDIRECT_STATUS } from '@/utils/redirectStatus'
import { lostConnection } from './pageService.fake'
import { followRedirect, getBioredirect, postBioredirect } from './redirect'

jest.mock('@/core/client/client', () => ({ _get: jest.fn(), _post: jest.fn() }))

const { dispatch, getState } = rootStore

test('a redirection that runs shows, also when its saving or a reload gets no answer', async () => {
  // It began long ago, and its end is twice the present time, so it is running whenever the test
  // is run.
  const redirect = { redirectUrl: 'https://ana.example', startTime: '1', endTime: `${Date.now() * 2}`, timezone: '1' }
  jest.mocked(_post).mockRejectedValue(lostConnection())
  jest.mocked(_get).mockResolvedValueOnce(redirect as never)
  expect(await dispatch(postBioredirect(redirect)).unwrap()).toBe(false)
  const runs = { ...redirect, status: REDIRECT_STATUS.ASSERTING }
  expect(getState().link.linkRedirectData).toEqual(runs)

  jest.mocked(_get).mockRejectedValueOnce(lostConnection())
  await dispatch(getBioredirect())
  expect(getState().link.linkRedirectData).toEqual(runs)
})

test('an open editor follows a redirection that begins and ends', async () => {
  jest.useFakeTimers()
  // Both times are shifted by the machine's own offset. Two hours ahead of UTC that offset is
  // -120, so each moves 7,200,000 ms back.
  const [start, end] = [Date.now() + 3_600_000, Date.now() + 7_200_000].map(
    time => time + new Date(time).getTimezoneOffset() * 60_000,
  )
  const redirect = { redirectUrl: 'https://ana.example', startTime: `${start}`, endTime: `${end}`, timezone: '1' }
  jest.mocked(_get).mockResolvedValueOnce(redirect as never)
  await dispatch(getBioredirect())
  // The steps add up to 0, 61 and 122 minutes. The start is at 60 and the end at 120, so they fall
  // before, within and after.
  const statuses = [0, 61, 61].map(minutes => {
    jest.setSystemTime(Date.now() + minutes * 60_000)
    dispatch(followRedirect)
    return getState().link.linkRedirectData?.status
  })
  expect(statuses).toEqual([REDIRECT_STATUS.WAIT, REDIRECT_STATUS.ASSERTING, undefined])
})
