import { render } from '@testing-library/react-native'
import { AppleAuthenticationCredentialState, getCredentialStateAsync, signInAsync } from 'expo-apple-authentication'
import { AppleAuthButton } from './AppleAuthButton'

jest.mock('expo-apple-authentication', () => ({
  ...jest.requireActual('expo-apple-authentication/build/AppleAuthentication.types'),
  AppleAuthenticationButton: 'Button',
  signInAsync: jest.fn(),
  getCredentialStateAsync: jest.fn(),
}))

const { AUTHORIZED, REVOKED } = AppleAuthenticationCredentialState
const answer = { user: 'apple-1', authorizationCode: 'code-1' } as Awaited<ReturnType<typeof signInAsync>>

test.each([
  ['Apple confirms it', async () => answer, AUTHORIZED, 1],
  ['the login was revoked', async () => answer, REVOKED, 0],
  ['the creator closes the sheet', () => Promise.reject(new Error('canceled')), AUTHORIZED, 0],
])('goes on only with a confirmed login: %s', async (_, login, state, calls) => {
  jest.mocked(signInAsync).mockImplementation(login)
  jest.mocked(getCredentialStateAsync).mockResolvedValue(state)
  const callBack = jest.fn()
  await render(<AppleAuthButton callBack={callBack} />).root.props.onPress()
  expect(callBack).toHaveBeenCalledTimes(calls)
})
