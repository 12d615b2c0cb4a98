import { renderHook } from '@testing-library/react-native'
import { seenCards, useRest } from './seenCards'

const cards = [-90, -40, 200, 590, 610].map(top => ({ top, height: 100 }))

test.each([
  ['all that lie in it by half', { top: 0, height: 600 }, [1, 2, 3]],
  ['those above the window’s end', { top: 0, height: 2000 }, [1, 2, 3, 4]],
  ['none when it has left at the top', { top: -600, height: 619 }, []],
  ['none when it lies below', { top: 801, height: 600 }, []],
])('of a list one sees %s', (_, list, seen) => {
  expect(seenCards(cards, list, 800)).toEqual(seen)
})

test('a list rests three seconds after it has come to a stand, unless it is dragged again', () => {
  jest.useFakeTimers()
  const onRest = jest.fn()
  const { result } = renderHook(() => useRest(onRest))
  const { onScrollBeginDrag, onScrollEndDrag, onMomentumScrollBegin, onMomentumScrollEnd } = result.current
  const restsAfter = (time: number) => {
    jest.advanceTimersByTime(time - 1)
    expect(onRest).not.toHaveBeenCalled()
    jest.advanceTimersByTime(1)
    expect(onRest).toHaveBeenCalledTimes(1)
    onRest.mockClear()
  }

  onScrollEndDrag()
  restsAfter(3500)

  onScrollEndDrag()
  onMomentumScrollBegin()
  jest.advanceTimersByTime(5000)
  onMomentumScrollEnd()
  restsAfter(3000)

  onScrollEndDrag()
  jest.advanceTimersByTime(2000)
  onScrollBeginDrag()
  jest.advanceTimersByTime(10_000)
  expect(onRest).not.toHaveBeenCalled()
})
