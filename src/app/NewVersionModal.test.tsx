import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { Linking, Platform } from 'react-native'
import { Provider } from 'react-redux'
import type { DialogProps } from '@/components/overlays/DialogBox'
import { _get } from '@/core/client/client'
import { closeApp } from '@/platform/system/closeApp'
import { rootStore } from '@/store/rootStore'
import { type LOGIN_STATUS, setLoginStatus } from '@/store/userInfo'
import { RequestError } from '@/utils/RequestError'
import { NewVersionModal } from './NewVersionModal'

jest.mock('@/components/overlays/Dialog', () => ({
  Dialog: ({ visible, children }: DialogProps) => (visible ? children : null),
}))
jest.mock('@/core/client/client', () => ({ _get: jest.fn() }))
jest.mock('@/core/version', () => ({ VERSION: '1.8.0' }))
jest.mock('@/platform/system/closeApp', () => ({ closeApp: jest.fn() }))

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
  ['android', () => expect(closeApp).toHaveBeenCalled()],
  ['ios', () => expect(screen.queryByText('New Version')).toBeNull()],
] as const)('a forced update leads to the store or out of the way: %s', async (system, isLeft) => {
  jest.replaceProperty(Platform, 'OS', system)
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
