import { Linking } from 'react-native'
import { openingLink } from './openingLink'
import { startAnew } from './startAnew'

jest.mock('expo', () => ({ reloadAppAsync: async () => {} }))

test('the link that opened the app is not followed again when the app starts anew, but when it opens it once more', async () => {
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue('duvizizovov://BIO')
  await startAnew()
  expect(await openingLink()).toBeNull()
  expect(await openingLink()).toBe('duvizizovov://BIO')
})
