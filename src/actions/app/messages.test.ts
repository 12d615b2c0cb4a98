import { Alert } from 'react-native'
import { rootStore } from '@/store/rootStore'
import { showMention } from './mention'
import { serverBad } from './serverBad'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('failing services raise one alert at a time', () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation()
  serverBad()
  serverBad()
  expect(alert).toHaveBeenCalledTimes(1)

  const buttons = alert.mock.calls[0]?.[2]
  buttons?.[0]?.onPress?.()
  serverBad()
  expect(alert).toHaveBeenCalledTimes(2)

  serverBad()
  jest.advanceTimersByTime(10_000)
  serverBad()
  expect(alert).toHaveBeenCalledTimes(3)
})

test('a toast is not replaced while it shows', () => {
  const { dispatch, getState } = rootStore
  const text = () => getState().mention.mentionText
  void dispatch(showMention({ mentionText: 'Copied', duration: 2500 }))
  void dispatch(showMention({ mentionText: 'Saved' }))
  jest.advanceTimersByTime(2499)
  expect(text()).toBe('Copied')
  jest.advanceTimersByTime(1)
  expect(text()).toBe('')
})
