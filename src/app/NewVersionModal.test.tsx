import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { Linking } from 'react-native'
import { Provider } from 'react-redux'
import type { DialogProps } from '@/components/overlays/DialogBox'
import { _get } from '@/core/client/client'
import { rootStore } from '@/store/rootStore'
import { type LOGIN_STATUS, setLoginStatus } from '@/store/userInfo'
import { RequestError } from '@/utils/RequestError'
import { NewVersionModal } from './NewVersionModal'

jest.mock('@/components/overlays/Dialog', () => ({
  Dialog: ({ visible, children }: DialogProps) => (visible ? children : null),
}))
jest.mock('@/core/client/client', () => ({ _get: jest.fn() }))
jest.mock('@/core/version', () => ({ VERSION: '1.8.0' }))
jest.mock('@/platform/system/closeApp', () => ({
  get closeApp() {
    return mockCloseApp
  },
}))

let mockCloseApp: jest.Mock | undefined

const answer = (version: object) => version as never

const logIn = (status: keyof typeof LOGIN_STATUS) => act(async () => void rootStore.dispatch(setLoginStatus(status)))

beforeEach(async () => {
  jest.mocked(_get).mockReset()
  await logIn('NONE')
  render(
    <Provider store={rootStore}>
      <NewVersionModal />
    </Provider>,
  )
})

test.each([
  ['this one', { name: '1.8.0', forceUpdate: true }, false],
  ['a newer one', { name: '1.9.0', forceUpdate: false }, true],
  ['one without a name', {}, true],
])('the newest version is %s: the app goes on', async (_, version, isUpdate) => {
  jest.mocked(_get).mockResolvedValue(answer(version))
  await logIn('ANONYMOUS')
  expect(rootStore.getState().version.isUpdate).toBe(isUpdate)
  expect(screen.queryByText('New Version')).toBeNull()
})

test('it asks once somebody is signed in, and again only after a failure', async () => {
  expect(_get).not.toHaveBeenCalled()
  jest
    .mocked(_get)
    .mockRejectedValueOnce(new RequestError('offline'))
    .mockResolvedValue(answer({ name: '1.9.0' }))
  await logIn('ANONYMOUS')
  expect(rootStore.getState().version.isUpdate).toBe(false)
  await logIn('USERNAME_SIGN_IN')
  expect(rootStore.getState().version.latestVersion).toBe('1.9.0')
  await logIn('ANONYMOUS')
  expect(_get).toHaveBeenCalledTimes(2)
})

test.each([
  ['closes the app', jest.fn(), () => expect(mockCloseApp).toHaveBeenCalled()],
  ['goes out of the way where no app may', undefined, () => expect(screen.queryByText('New Version')).toBeNull()],
])('a forced update leads to the store, or %s', async (_, closeApp, isLeft) => {
  mockCloseApp = closeApp
  jest.mocked(_get).mockResolvedValue(answer({ name: '1.9.0', forceUpdate: true }))
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true)
  await logIn('ANONYMOUS')
  expect(await screen.findByText('V1.9.0')).toBeOnTheScreen()

  fireEvent.press(screen.getByText('Update'))
  expect(openURL).toHaveBeenCalled()
  fireEvent.press(screen.getByText('Not now'))
  expect(screen.getByText('New Version')).toBeOnTheScreen()
  await waitFor(isLeft, { timeout: 4000 })
})
