import { DeviceEventEmitter, Dimensions } from 'react-native'
import { canStartAnew, startAnew } from '@/platform/system/startAnew'
import { persistor } from '@/store/rootStore'
import { followWidth } from './followWidth'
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
  followWidth()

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
