import { act, renderHook } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { setLinkRedirectData } from '@/store/link'
import { rootStore } from '@/store/rootStore'
import { REDIRECT_STATUS } from '@/utils/redirectStatus'
import { useRedirectDraft } from './useRedirectDraft'

const running = {
  redirectUrl: 'https://ana.example/tour',
  startTime: '1',
  endTime: '2',
  timezone: '1',
  status: REDIRECT_STATUS.ASSERTING,
}

function openForm() {
  rootStore.dispatch(setLinkRedirectData(undefined))
  const { result } = renderHook(useRedirectDraft, {
    wrapper: ({ children }) => <Provider store={rootStore}>{children}</Provider>,
  })
  return result
}

test.each([
  ['makes way for a redirection that comes late', running, running.redirectUrl],
  ['stays when there turns out to be none', undefined, 'typed'],
])('what the creator has typed %s', (_, loaded, redirectUrl) => {
  const result = openForm()
  act(() => result.current.change({ redirectUrl: 'typed' }))
  act(() => void rootStore.dispatch(setLinkRedirectData(loaded)))
  expect(result.current.redirect.redirectUrl).toBe(redirectUrl)

  act(() => result.current.change({ endTime: '3' })) // from now on it is an edit of what was loaded
  expect(result.current.redirect).toMatchObject({ redirectUrl, endTime: '3' })
})

test.each([
  ['', REDIRECT_STATUS.WAIT, 'typed later'],
  [', but for the address of one that runs by then', REDIRECT_STATUS.ASSERTING, running.redirectUrl],
])('what the creator changes while a redirection is being saved stays%s', (_, status, redirectUrl) => {
  const result = openForm()
  act(() => result.current.change(running))
  const saved = result.current.redirect
  act(() => result.current.change({ redirectUrl: 'typed later', endTime: '3' }))
  act(() => void rootStore.dispatch(setLinkRedirectData({ ...running, status })))
  act(() => result.current.goOnFrom(saved))
  expect(result.current.redirect).toMatchObject({ redirectUrl, endTime: '3' })

  act(() => result.current.goOnFrom(result.current.redirect))
  expect(result.current.redirect.endTime).toBe(running.endTime)
})

test('a redirection that turns out to run keeps its start, whose picker may be open', () => {
  const result = openForm()
  act(() => void rootStore.dispatch(setLinkRedirectData(running)))
  act(() => result.current.setTimes({ start: 60_000 }))
  expect(result.current.redirect.startTime).toBe(running.startTime)
})
