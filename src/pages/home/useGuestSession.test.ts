import { renderHook } from '@testing-library/react-native'
import { anonyLog } from '@/actions/account/signIn'
import { onConnectionChange } from '@/platform/system/connection'
import { rootStore } from '@/store/rootStore'
import { type LoginStatus, setLoginStatus } from '@/store/userInfo'
import { useGuestSession } from './useGuestSession'

jest.mock('@/platform/system/connection', () => ({ onConnectionChange: jest.fn(() => jest.fn()) }))
jest.mock('@/actions/account/signIn', () => ({ anonyLog: jest.fn(() => ({ type: 'guest login' })) }))
jest.useFakeTimers()

test.each<[LoginStatus, number]>([
  ['NONE', 1],
  ['USERNAME_SIGN_IN', 0],
])('a connection logs a guest in unless somebody signs in first: %s', (status, logins) => {
  rootStore.dispatch(setLoginStatus('NONE'))
  jest.mocked(anonyLog).mockClear()
  renderHook(useGuestSession)

  jest.mocked(onConnectionChange).mock.lastCall?.[0](true)
  rootStore.dispatch(setLoginStatus(status))
  jest.runAllTimers()
  expect(anonyLog).toHaveBeenCalledTimes(logins)
})
