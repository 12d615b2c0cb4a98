import { AppState, DeviceEventEmitter, Dimensions } from 'react-native'
import { whileUnderWay } from '@/actions/showAtOnce'
import { bridgeEvents } from '@/platform/system/bridgeEvents'
import { canStartAnew, startAnew } from '@/platform/system/startAnew'
import { hideLoading, showLoading } from '@/store/loading'
import { persistor, rootStore } from '@/store/rootStore'
import { followDevice } from './followDevice'
import { navigation } from './navigation'

jest.mock('@/platform/system/startAnew', () => ({ canStartAnew: jest.fn(), startAnew: jest.fn() }))

test('an unfolded phone starts the app anew, once nobody types, no screen holds what was typed and all is saved', async () => {
  jest.useFakeTimers()
  let saved = () => {}
  jest.spyOn(persistor, 'flush').mockReturnValue(new Promise(resolve => (saved = resolve)))
  const unfold = (width: number) => {
    const { screen, window } = { screen: Dimensions.get('screen'), window: Dimensions.get('window') }
    Dimensions.set({ screen, window: { ...window, width } })
    return jest.advanceTimersByTimeAsync(2000)
  }
  const { width } = Dimensions.get('window')
  followDevice()

  await unfold(width)
  jest.mocked(canStartAnew).mockReturnValue(false)
  await unfold(2 * width)
  expect(persistor.flush).not.toHaveBeenCalled()

  const form = { key: 'ProfileName-1' }
  const openScreens = jest.fn(() => ({ routes: [form] }))
  navigation.current = { getRootState: openScreens, getCurrentRoute: () => form } as never
  DeviceEventEmitter.emit('keyboardDidShow')
  jest.mocked(canStartAnew).mockReturnValue(true)
  await jest.advanceTimersByTimeAsync(2000)
  expect(persistor.flush).not.toHaveBeenCalled()

  openScreens.mockReturnValue({ routes: [] })
  await jest.advanceTimersByTimeAsync(2000)
  expect(startAnew).not.toHaveBeenCalled()
  saved()
  await jest.advanceTimersByTimeAsync(0)
  expect(startAnew).toHaveBeenCalledTimes(1)
})

test('back from a flight, the app starts anew in the new time zone, unless something would go, a link leads on or she was away briefly', async () => {
  jest.useFakeTimers()
  const listen = jest.spyOn(AppState, 'addEventListener')
  const flush = jest.spyOn(persistor, 'flush').mockClear()
  const [tabs, screen] = [{ key: 'TabNavigation-1' }, { key: 'BioPosts-1' }]
  let open = { routes: [tabs], tab: 'Home-1' }
  navigation.current = { getRootState: () => open, getCurrentRoute: () => ({ key: open.tab }) } as never
  followDevice()
  const comeBack = ({ link, after = 10 }: { link?: string; after?: number } = {}) => {
    const [, tell] = listen.mock.lastCall ?? fail()
    tell('background')
    jest.setSystemTime(Date.now() + after * 60_000)
    tell('active')
    if (link) bridgeEvents.onAppLink.raise(link)
    jest.advanceTimersByTime(1000)
  }
  comeBack()
  expect(flush).not.toHaveBeenCalled()

  jest.spyOn(Intl.DateTimeFormat.prototype, 'resolvedOptions').mockReturnValue({ timeZone: 'Asia/Tokyo' } as never)
  jest.mocked(canStartAnew).mockReturnValue(false)
  comeBack()
  jest.mocked(canStartAnew).mockReturnValue(true)
  comeBack({ link: 'kelpa://BIO' })
  comeBack({ after: 0.5 })
  open = { routes: [tabs, screen], tab: '' }
  comeBack()
  open = { routes: [tabs], tab: 'Home-1' }
  DeviceEventEmitter.emit('keyboardDidShow')
  comeBack()
  open = { routes: [tabs], tab: 'Data-1' }
  let arrive = () => {}
  const upload = whileUnderWay(() => new Promise<void>(resolve => (arrive = resolve)))
  comeBack()
  arrive()
  await upload
  rootStore.dispatch(showLoading({ id: '1', screen: 'Product' }))
  comeBack()
  expect(flush).not.toHaveBeenCalled()

  rootStore.dispatch(hideLoading({ id: '1' }))
  comeBack()
  expect(flush).toHaveBeenCalledTimes(1)
})
