import { CommonActions } from '@react-navigation/native'
import { cleanup, fireEvent, render, screen } from '@testing-library/react-native'
import { type Ref, useImperativeHandle } from 'react'
import { Alert, DeviceEventEmitter } from 'react-native'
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

let App: Awaited<ReturnType<typeof installedApp>>
let services: Awaited<ReturnType<typeof openAppOnServices>>
beforeAll(async () => {
  App = await installedApp()
  services = await openAppOnServices()
  services.comeBackAs('u-ana')
})
afterAll(() => services.close())

beforeEach(async () => {
  render(<App />)
  await step()
})
afterEach(() => step(cleanup))

const open = (name: string) => step(() => navigation.dispatch(CommonActions.navigate(name)))
const pressBack = () => step(() => DeviceEventEmitter.emit('hardwareBackPress'))
const screenInFront = () => navigation.getCurrentRoute()?.name

test('the back button leads through the pages of a shop before it leaves', async () => {
  rootStore.dispatch(setCurrentSelectRetailer({ item: { link: 'https://acmeshoes.example/' } }))
  await open('RetailersDetail')

  const opened = (canGoBack: boolean) => step(() => mockPage.onNavigationStateChange?.({ canGoBack } as never))
  await opened(true)
  await pressBack()
  expect(mockGoBack).toHaveBeenCalledTimes(1)
  expect(screenInFront()).toBe('RetailersDetail')

  await opened(false)
  await pressBack()
  expect(mockGoBack).toHaveBeenCalledTimes(1)
  expect(screenInFront()).toBe('Home')
})

test('the back button asks before it leaves a changed collection', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockReturnValue()
  await open('CreateCollections')
  await step(() => fireEvent.changeText(screen.getByLabelText('Name'), 'Weekend'))
  await pressBack()
  expect(screenInFront()).toBe('CreateCollections')

  const [title, , answers] = alert.mock.lastCall ?? []
  expect(title).toBe('Leave without saving?')
  await step(answers?.find(({ text }) => text === 'Discard')?.onPress)
  expect(screenInFront()).toBe('Home')
})
