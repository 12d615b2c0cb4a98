import { constants, createPrivateKey, privateDecrypt } from 'node:crypto'
import { readFileSync } from 'node:fs'
import { encryptPassword } from './encryptPassword'

const privateKey = createPrivateKey(readFileSync('server/localKey.pem'))

function decrypt(text: string | false) {
  if (!text) throw new Error('not encrypted')
  const block = privateDecrypt({ key: privateKey, padding: constants.RSA_NO_PADDING }, Buffer.from(text, 'base64'))
  expect([block[0], block[1]]).toEqual([0, 2])
  return block.subarray(block.indexOf(0, 1) + 1).toString()
}

afterEach(() => jest.restoreAllMocks())

test.each([
  ['today', 1_790_000_000_123, '1790000000'],
  ['a clock that was never set', 5_000, '5000000000'],
  ['a clock far ahead', 12_345_678_901_000, '1234567890'],
])('the service reads the time and the password: %s', (_, now, time) => {
  jest.spyOn(Date, 'now').mockReturnValue(now)
  expect(decrypt(encryptPassword('Pässwörd 1🔑'))).toBe(`${time}Pässwörd 1🔑`)
})

test('two encryptions of one password differ', () => {
  jest.spyOn(Date, 'now').mockReturnValue(0)
  expect(encryptPassword('abcd1234')).not.toBe(encryptPassword('abcd1234'))
})

test('what the key cannot carry is not sent in another form', () => {
  expect(decrypt(encryptPassword('a'.repeat(235)))).toHaveLength(245)
  expect(encryptPassword('a'.repeat(236))).toBe(false)
})

test.each(['', 'no key', 'MIIBIjANBgkq', 'AAAA'])('without a readable key the encryption fails: "%s"', key => {
  jest.replaceProperty(process, 'env', { ...process.env, RSA_PUBLIC_KEY: key })
  expect(encryptPassword('abcd1234')).toBe(false)
})
