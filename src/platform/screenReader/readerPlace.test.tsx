import { render } from '@testing-library/react-native'
import { AccessibilityInfo, type HostInstance, TextInput } from 'react-native'
import { beginAnew, notePress, useReaderPlace } from './readerPlace'

const [title, field, other] = ['title', 'field', 'other'] as unknown as HostInstance[]

function Screen({ start = title }: { start?: HostInstance | null }) {
  useReaderPlace({ start: () => start })
  return null
}

test.each([
  ['is led to its title', null, null, 1],
  ['is led there also while a field below it keeps the focus', field, field, 1],
  ['stays with a field of its own that takes the keyboard', field, other, 0],
])('on a new screen the reader %s', (_, before, after, times) => {
  jest.useFakeTimers()
  const focused = jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue(before as never)
  const lead = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockClear()
  render(<Screen />)
  focused.mockReturnValue(after as never)
  jest.runAllTimers()
  expect(lead).toHaveBeenCalledTimes(times)
})

test('the reader is led to a title that comes late, and again only once what she pressed has gone', () => {
  jest.useFakeTimers()
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue(null as never)
  const lead = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockClear()
  const timesLed = () => {
    beginAnew()
    jest.runAllTimers()
    return lead.mock.calls.length
  }
  const { rerender } = render(<Screen start={null} />)
  expect(timesLed()).toBe(0)
  rerender(<Screen />)
  expect(timesLed()).toBe(1)
  expect(timesLed()).toBe(1)
  notePress({ isConnected: true } as HostInstance)
  expect(timesLed()).toBe(1)
  notePress({ isConnected: false } as HostInstance)
  expect(timesLed()).toBe(2)
})
