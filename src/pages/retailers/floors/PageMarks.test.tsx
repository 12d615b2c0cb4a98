import { act, render, screen } from '@testing-library/react-native'
import { getAnimatedStyle, type SharedValue, useSharedValue } from 'react-native-reanimated'
import { PageMarks } from './PageMarks'

let progress: SharedValue<number>

function Marks() {
  progress = useSharedValue(0)
  return <PageMarks look="onPicture" progress={progress} count={2} />
}

test('the mark of the page in view is the long one, also where the pages go round', () => {
  jest.useFakeTimers()
  render(<Marks />)
  const longestAt = (place: number) => {
    act(() => {
      progress.set(place)
      jest.advanceTimersByTime(50)
    })
    const marks = screen.root.findAll(
      ({ type, props }) => typeof type === 'string' && props.jestAnimatedStyle?.value.width,
    )
    const widths = marks.map(mark => Number(getAnimatedStyle(mark).width))
    return widths.indexOf(Math.max(...widths))
  }
  expect([0, 1, 1.9, 0].map(longestAt)).toEqual([0, 1, 0, 0])
})
