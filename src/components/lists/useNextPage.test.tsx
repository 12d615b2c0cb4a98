import { NavigationContext } from '@react-navigation/native'
import { act, renderHook } from '@testing-library/react-native'
import { type ReactNode, useState } from 'react'
import { useNextPage } from './useNextPage'

const ROWS = ['row']

test('a page that fails is asked for again after growing pauses, while the creator has the end in view', () => {
  jest.useFakeTimers()
  const start = Date.now()
  const screen = { isFocused: () => true }
  let asked: number[] = []
  let isAtEnd = true

  const { result: askAtEnd } = renderHook(
    () => {
      const [fetchingLoadMore, setFetching] = useState(false)
      const onEndReached = () => {
        asked.push(Math.floor((Date.now() - start) / 1000))
        setFetching(true)
        setTimeout(() => setFetching(false), 10)
      }
      return useNextPage(() => isAtEnd, { data: ROWS, onEndReached, hasMore: true, fetchingLoadMore })
    },
    {
      wrapper: ({ children }: { children: ReactNode }) => (
        <NavigationContext.Provider value={screen as never}>{children}</NavigationContext.Provider>
      ),
    },
  )
  const scroll = () => act(() => askAtEnd.current())
  function askedWithin(seconds: number) {
    asked = []
    for (let tenth = 0; tenth < seconds * 10; tenth++) act(() => jest.advanceTimersByTime(100))
    return asked
  }

  scroll()
  expect(asked).toEqual([0])
  expect(askedWithin(40)).toEqual([2, 6, 14, 30])

  screen.isFocused = () => false
  expect(askedWithin(50)).toEqual([])
  screen.isFocused = () => true
  expect(askedWithin(10)).toEqual([94])

  isAtEnd = false
  scroll()
  expect(askedWithin(100)).toEqual([])
  isAtEnd = true
  scroll()
  expect(askedWithin(5)).toEqual([202])
})
