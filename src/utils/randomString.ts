/** Without letters and digits that are easily taken for one another. */
const ALPHABET = 'ABCDEFGHJKMNPQRSTWXYZabcdefhijkmnprstwxyz2345678'

/** A random text for ids that need not be secret. */
export function randomString(length?: number) {
  return Array.from({ length: length || 32 }, () => ALPHABET[Math.floor(Math.random() * ALPHABET.length)]).join('')
}
