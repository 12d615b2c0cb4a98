import { act, render, screen } from '@testing-library/react-native'
import { RefreshControl } from 'react-native'
import { KelpaRefreshControl } from './KelpaRefreshControl'

test('an iPhone shows its wheel from a pull until the reload is over, and for no reload that the page began itself', () => {
  jest.useFakeTimers()
  const page = (isRefreshing: boolean) => <KelpaRefreshControl isRefreshing={isRefreshing} onRefresh={() => {}} />
  const wheel = () => screen.UNSAFE_getByType(RefreshControl).props

  render(page(false))
  screen.rerender(page(true))
  expect(wheel().refreshing).toBe(false)

  act(() => wheel().onRefresh())
  expect(wheel().refreshing).toBe(true)
  screen.rerender(page(false))
  act(() => jest.advanceTimersByTime(1000))
  expect(wheel().refreshing).toBe(false)
})
