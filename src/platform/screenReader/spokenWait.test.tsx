import { render } from '@testing-library/react-native'
import { AccessibilityInfo, View } from 'react-native'
import { useSpoken } from './spoken'
import { useSpokenWait } from './spokenWait'

function Waiting() {
  useSpokenWait(true)
  return null
}

function Failure() {
  useSpoken('No connection')
  return null
}

test.each([
  ['what has come', View, 2000, ['Loaded']],
  ['a failure', Failure, 2000, ['No connection']],
  ['nothing when it was short', View, 200, []],
])('after a wait, the reader tells %s', (_, Next, wait, told) => {
  jest.useFakeTimers()
  const said = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions).mockClear()
  const { rerender } = render(<Waiting />)
  jest.advanceTimersByTime(wait)
  rerender(<Next />)
  jest.runAllTimers()
  expect(said.mock.calls.map(([text]) => text)).toEqual(told)
})
