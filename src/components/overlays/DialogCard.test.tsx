import { fireEvent, render, screen } from '@testing-library/react-native'
import { DialogCard } from './DialogCard'

test('a button pressed twice acts once, and again later', () => {
  jest.useFakeTimers()
  const onPress = jest.fn()
  render(<DialogCard title="Delete this link?" btns={[{ text: 'Delete', onPress }]} />)
  const press = () => fireEvent.press(screen.getByText('Delete'))
  press()
  jest.advanceTimersByTime(250)
  press()
  expect(onPress).toHaveBeenCalledTimes(1)
  jest.advanceTimersByTime(1000)
  press()
  expect(onPress).toHaveBeenCalledTimes(2)
})
