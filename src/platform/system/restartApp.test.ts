import { Linking } from 'react-native'
import { openingLink, restartApp } from './restartApp'

jest.mock('expo', () => ({ reloadAppAsync: async () => {} }))

test('the link that opened the app is not followed again after a restart, but at the next start', async () => {
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue('duvizizovov://BIO')
  await restartApp()
  expect(await openingLink()).toBeNull()
  expect(await openingLink()).toBe('duvizizovov://BIO')
})
