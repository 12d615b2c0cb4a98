import { fireEvent, render, screen } from '@testing-library/react-native'
import { createRef } from 'react'
import { Linking, NativeModules, Platform } from 'react-native'
import RNCWebViewModule from 'react-native-webview/lib/NativeRNCWebViewModule'
import { Provider } from 'react-redux'
import { Site } from '@/components/screens/Site'
import { GrowingWebView } from '@/platform/views/GrowingWebView'
import { WebView } from '@/platform/views/WebView'
import type { WebViewHandle } from '@/platform/views/WebView.types'
import { rootStore } from '@/store/rootStore'

jest.unmock('react-native-webview')
jest.mock('react-native-webview/lib/NativeRNCWebViewModule', () => ({
  __esModule: true,
  default: { shouldStartLoadWithLockIdentifier: jest.fn(), isFileUploadSupported: async () => false },
}))

const INSIDE = ['https://shop.test/shoes', 'http://shop.test', 'about:srcdoc', 'blob:https://shop.test/1']
const OUTSIDE = ['duvizizovov://SignIn', 'sms:1', 'market://x', 'intent://x', 'file:///x', 'data:text/html,x']
const REACHABLE = ['tel:123', 'mailto:help@shop.test']

test.each([
  ['a shop', <WebView key="" source={{ uri: 'https://shop.test' }} />],
  ['an article', <GrowingWebView key="" source={{ uri: 'https://shop.test' }} appName="" css="" viewport="" />],
])('%s opens pages alone, and what calls or writes to somebody after a touch', async (_, page) => {
  const answer = jest.mocked(RNCWebViewModule.shouldStartLoadWithLockIdentifier)
  const opened = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined)
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true)
  render(page)
  const view = screen.UNSAFE_getByType('RNCWebView' as never)
  const ask = async (urls: string[]) => {
    answer.mockClear()
    opened.mockClear()
    for (const url of urls) {
      fireEvent(view, 'shouldStartLoadWithRequest', { nativeEvent: { url, lockIdentifier: 1 } })
    }
    await new Promise(resolve => setTimeout(resolve))
    return { inside: urls.filter((_, at) => answer.mock.calls[at]?.[0]), outside: opened.mock.calls.flat() }
  }

  const all = [...INSIDE, ...OUTSIDE, ...REACHABLE]
  expect(await ask(all)).toEqual({ inside: INSIDE, outside: [] })
  fireEvent(view, 'touchStart')
  expect(await ask(all)).toEqual({ inside: INSIDE, outside: REACHABLE })
})

test('a page that the phone has ended for want of memory comes again', () => {
  const page = createRef<WebViewHandle>()
  render(<WebView ref={page} source={{ uri: 'https://shop.test' }} />)
  const ended = page.current as WebViewHandle
  const reload = jest.spyOn(ended, 'reload').mockReturnValue()
  const event = Platform.OS === 'ios' ? 'contentProcessDidTerminate' : 'renderProcessGone'
  fireEvent(screen.UNSAFE_getByType('RNCWebView' as never), event, { nativeEvent: {} })
  if (Platform.OS === 'ios') expect(reload).toHaveBeenCalledTimes(1)
  else expect(page.current).not.toBe(ended)
})

test('a page that could not be reached is asked for again with "Refresh"', () => {
  const page = createRef<WebViewHandle>()
  render(
    <Provider store={rootStore}>
      <Site ref={page} source={{ uri: 'https://shop.test' }} onError={() => {}} />
    </Provider>,
  )
  const reload = jest.spyOn(page.current as WebViewHandle, 'reload').mockReturnValue()
  const nativeEvent = { domain: 'NSURLErrorDomain', code: -1009, description: 'Offline' }
  fireEvent(screen.UNSAFE_getByType('RNCWebView' as never), 'loadingError', {
    nativeEvent,
    persist() {},
    isDefaultPrevented: () => false,
  })
  expect(screen.queryByText(/NSURLErrorDomain/)).toBeNull()
  fireEvent.press(screen.getByRole('button', { name: 'Refresh' }))
  expect(reload).toHaveBeenCalledTimes(1)
})

test('who has signed in on a private page is forgotten when it closes', () => {
  const { clearCookies } = NativeModules.Networking
  render(<WebView incognito source={{ uri: 'https://bank.test' }} />).unmount()
  expect(clearCookies).toHaveBeenCalledTimes(Platform.OS === 'android' ? 1 : 0) // an iPhone does it by itself
})
