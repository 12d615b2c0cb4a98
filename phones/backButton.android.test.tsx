import { CommonActions } from '@react-navigation/native'
import { cleanup, render } from '@testing-library/react-native'
import { type Ref, useImperativeHandle } from 'react'
import { DeviceEventEmitter } from 'react-native'
import type { WebViewProps } from 'react-native-webview'
import { openAppOnServices } from '@/actions/appOnServices.fake'
import { navigation } from '@/app/navigation'
import { setCurrentSelectRetailer } from '@/store/retailers'
import { rootStore } from '@/store/rootStore'
import { installedApp, step } from './phone'

const mockGoBack = jest.fn()
let mockPage: WebViewProps = {}
function MockWebView({ ref, ...props }: WebViewProps & { ref: Ref<object> }) {
  useImperativeHandle(ref, () => ({ goBack: mockGoBack }))
  mockPage = props
  return null
}
jest.mock('react-native-webview', () => ({ WebView: MockWebView }))

test('the back button leads through the pages of a shop before it leaves', async () => {
  const App = await installedApp()
  const app = await openAppOnServices()
  app.comeBackAs('u-ana')
  render(<App />)
  await step()
  rootStore.dispatch(setCurrentSelectRetailer({ item: { link: 'https://acmeshoes.example/' } }))
  await step(() => navigation.dispatch(CommonActions.navigate('RetailersDetail')))

  const pressBack = () => step(() => DeviceEventEmitter.emit('hardwareBackPress'))
  const opened = (canGoBack: boolean) => step(() => mockPage.onNavigationStateChange?.({ canGoBack } as never))
  await opened(true)
  await pressBack()
  expect(mockGoBack).toHaveBeenCalledTimes(1)
  expect(navigation.getCurrentRoute()?.name).toBe('RetailersDetail')

  await opened(false)
  await pressBack()
  expect(mockGoBack).toHaveBeenCalledTimes(1)
  expect(navigation.getCurrentRoute()?.name).toBe('Home')
  await step(cleanup)
  await app.close()
})
