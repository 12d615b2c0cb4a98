import { Alert } from 'react-native'
import { OFFLINEDESC } from '@/core/messages/OFFLINEDESC'
import { showMention } from '@/core/messages/showMention'
import { rootStore } from '@/store/rootStore'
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

test('a toast is not replaced while it shows, but by an urgent one', () => {
  const { dispatch, getState } = rootStore
  const text = () => getState().mention.mentionText
  void dispatch(showMention({ mentionText: 'Copied', duration: 2500 }))
  void dispatch(showMention({ mentionText: 'Saved' }))
  jest.advanceTimersByTime(2499)
  expect(text()).toBe('Copied')
  jest.advanceTimersByTime(1)
  expect(text()).toBe('')

  void dispatch(showMention({ mentionText: 'Copied' }))
  jest.advanceTimersByTime(1000)
  void dispatch(showMention({ mentionText: OFFLINEDESC.SAVEERROR, isUrgent: true }))
  jest.advanceTimersByTime(1000)
  expect(text()).toBe(OFFLINEDESC.SAVEERROR)
  jest.advanceTimersByTime(500)
  expect(text()).toBe('')
})
