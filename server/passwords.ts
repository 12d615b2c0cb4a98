import { constants, privateDecrypt } from 'node:crypto'
import { readFileSync } from 'node:fs'
import { join } from 'node:path'

const key = readFileSync(join(__dirname, 'localKey.pem'))
/** Ten digits of the sending time stand before the password. */
const TIME_LENGTH = 10

/** The typed password, or nothing when the field holds anything but a well encrypted one. */
export function decryptPassword(encrypted: unknown): string | undefined {
  if (typeof encrypted !== 'string') return undefined
  try {
    // Node no longer removes this padding itself: 0, 2, random bytes without a zero, 0, the text.
    const padded = privateDecrypt({ key, padding: constants.RSA_NO_PADDING }, Buffer.from(encrypted, 'base64'))
    const textStart = padded.indexOf(0, 2) + 1
    if (padded[0] !== 0 || padded[1] !== 2 || textStart === 0) return undefined
    return padded.subarray(textStart + TIME_LENGTH).toString('utf8')
  } catch {
    return undefined
  }
}
