import { fireEvent, render } from '@testing-library/react-native'
import { Slider } from './Slider'

test('a value counts when the finger lets go, and at once from a screen reader, which never touches the slider', () => {
  const [onValueChange, onSlidingComplete] = [jest.fn(), jest.fn()]
  const colors = { filled: 'black', rest: 'grey', knob: 'white' }
  const slider = { value: 0, height: 40, colors, onValueChange, onSlidingComplete }
  const { getByLabelText } = render(<Slider accessibilityLabel="Size" {...slider} />)
  const tell = (event: string, value: number) =>
    fireEvent(getByLabelText('Size'), `RNCSlider${event}`, { nativeEvent: { value } })

  tell('SlidingStart', 0)
  tell('ValueChange', 20)
  expect(onSlidingComplete).not.toHaveBeenCalled()
  tell('SlidingComplete', 20)
  tell('ValueChange', 30)
  expect(onSlidingComplete.mock.calls).toEqual([[20], [30]])
})
