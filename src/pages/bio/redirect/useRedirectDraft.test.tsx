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

test.each([
  ['makes way for a redirection that comes late', running, running.redirectUrl],
  ['stays when there turns out to be none', undefined, 'typed'],
])('what the creator has typed %s', (_, loaded, redirectUrl) => {
  rootStore.dispatch(setLinkRedirectData(undefined))
  const { result } = renderHook(useRedirectDraft, {
    wrapper: ({ children }) => <Provider store={rootStore}>{children}</Provider>,
  })
  act(() => result.current.change({ redirectUrl: 'typed' }))
  act(() => void rootStore.dispatch(setLinkRedirectData(loaded)))
  expect(result.current.redirect.redirectUrl).toBe(redirectUrl)

  act(() => result.current.change({ endTime: '3' })) // from now on it is an edit of what was loaded
  expect(result.current.redirect).toMatchObject({ redirectUrl, endTime: '3' })
})
