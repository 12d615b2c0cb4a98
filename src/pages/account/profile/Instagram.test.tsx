import { render } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { _get } from '@/core/client/client'
import type { WebViewProps } from '@/platform/views/WebView.types'
import { rootStore } from '@/store/rootStore'
import type { ScreenProps } from '@/types/routes'
import { Instagram } from './Instagram'

const mockWebView = jest.fn((_: WebViewProps) => null)
jest.mock('@/platform/views/WebView', () => ({ WebView: (props: WebViewProps) => mockWebView(props) }))
jest.mock('@/components/screens/useMoveOn', () => ({ useMoveOn: () => jest.fn() }))
jest.mock('@/core/setting', () => ({ setting: (name: string) => `https://${name}.test` }))
jest.mock('@/core/client/client', () => ({ _get: jest.fn(async () => ({ data: {} })) }))

const answer = `https://INSTAGRAM_FORWARD_URL.test?u=${encodeURIComponent('https://ORIGIN.test/bio/redirect.html?code=')}`

test.each([
  ['Instagram itself', `${answer}abc%23_`, ['abc']],
  ['a page that only names that address', `https://evil.test/?next=${answer}abc%23_`, []],
])('takes a code from %s: %#', (_, url, codes) => {
  jest.mocked(_get).mockClear()
  render(
    <Provider store={rootStore}>
      <Instagram {...({ route: {} } as ScreenProps<'Instagram'>)} />
    </Provider>,
  )
  mockWebView.mock.lastCall?.[0].onNavigationStateChange?.({
    url,
    canGoBack: true,
    canGoForward: false,
  })
  expect(jest.mocked(_get).mock.calls.map(([{ data }]) => (data as { code: string }).code)).toEqual(codes)
})
