import { renderHook } from '@testing-library/react-native'
import { AppState } from 'react-native'
import { useUpToDate } from './useUpToDate'

jest.mock('@react-navigation/native', () => ({ useFocusEffect: jest.requireActual('react').useEffect }))

test('a screen in front loads anew after ten minutes in the background, not after several short absences', () => {
  jest.useFakeTimers()
  const listen = jest.spyOn(AppState, 'addEventListener')
  const load = jest.fn()
  renderHook(() => useUpToDate(load))
  const turn = listen.mock.lastCall?.[1]
  const beAway = (minutes: number) => {
    turn?.('inactive')
    turn?.('background')
    jest.setSystemTime(Date.now() + minutes * 60_000)
    turn?.('active')
  }

  beAway(6)
  beAway(6)
  expect(load).toHaveBeenCalledTimes(1)
  beAway(10)
  expect(load).toHaveBeenCalledTimes(2)
})
