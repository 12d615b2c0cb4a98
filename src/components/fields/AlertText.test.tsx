import { render } from '@testing-library/react-native'
import { act } from 'react'
import { AccessibilityInfo } from 'react-native'
import { noteInputFault } from '@/core/inputFaults'
import { AlertText } from './AlertText'

test('an error is said again when the next try meets it too', () => {
  jest.useFakeTimers()
  const said = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions).mockClear()
  render(<AlertText text="Invalid email or password." />)
  jest.runAllTimers()
  act(noteInputFault)
  expect(said.mock.calls.map(([text]) => text)).toEqual(Array(2).fill('Invalid email or password.'))
})
