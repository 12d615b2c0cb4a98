import { Alert } from 'react-native'
import { forgetCreator } from '@/actions/account/forgetCreator'
import { logOut } from '@/actions/account/logOut'
import { rootStore } from '@/store/rootStore'
import { setLoginStatus } from '@/store/userInfo'
import { checkRegister } from './accountLink'

jest.mock('@/actions/account/logOut', () => ({ logOut: jest.fn() }))

test('a sign-up link that was opened twice logs nobody out but whom it asked', () => {
  const ask = jest.spyOn(Alert, 'alert').mockImplementation()
  const link = `duvizizovov://x?source=register&webUri=${encodeURIComponent('https://kelpa.test/?token=t1')}`
  rootStore.dispatch(setLoginStatus('USERNAME_SIGN_IN'))
  checkRegister(link, {} as never)
  checkRegister(link, {} as never)

  for (const [, , buttons] of ask.mock.calls) {
    buttons?.[1]?.onPress?.()
    rootStore.dispatch(forgetCreator)
    rootStore.dispatch(setLoginStatus('USERNAME_SIGN_IN')) // the new account
  }
  expect(ask).toHaveBeenCalledTimes(2)
  expect(logOut).toHaveBeenCalledTimes(1)
})
