import { getRandomValues } from 'expo-crypto'

// RSAES-PKCS1-v1_5: the browser's own crypto lacks this padding, and phones have none at all.

const SEQUENCE = 0x30
const BIT_STRING = 0x03
const INTEGER = 0x02

/** Parts the first element of a DER text from what follows it. */
function element(der: Uint8Array, tag: number) {
  let [found, length = 0] = der
  let start = 2
  if (length > 0x80) {
    start += length - 0x80
    length = Number(toNumber(der.subarray(2, start)))
  }
  const end = start + length
  if (found !== tag || end > der.length) throw new Error('Not an RSA public key')
  return { content: der.subarray(start, end), rest: der.subarray(end) }
}

/** Reads a PEM text, with or without its frame, that holds the key alone or with the name of its kind. */
function readKey(pem: string) {
  const der = Uint8Array.from(atob(pem.replace(/-----[^-]+-----|\s/g, '')), char => char.charCodeAt(0))
  let key = element(der, SEQUENCE).content
  if (key[0] === SEQUENCE) {
    const bits = element(element(key, SEQUENCE).rest, BIT_STRING).content
    key = element(bits.subarray(1), SEQUENCE).content
  }
  const modulus = element(key, INTEGER)
  return { modulus: toNumber(modulus.content), exponent: toNumber(element(modulus.rest, INTEGER).content) }
}

const toHex = (bytes: Uint8Array) => Array.from(bytes, byte => byte.toString(16).padStart(2, '0')).join('')
const toNumber = (bytes: Uint8Array) => BigInt(`0x${toHex(bytes)}`)

function power(base: bigint, exponent: bigint, modulus: bigint) {
  let result = 1n
  for (const bit of exponent.toString(2)) {
    result = (result * result) % modulus
    if (bit === '1') result = (result * base) % modulus
  }
  return result
}

function randomNonZero(count: number) {
  const bytes: number[] = []
  while (bytes.length < count) bytes.push(...getRandomValues(new Uint8Array(count)).filter(Boolean))
  return bytes.slice(0, count)
}

/** Encrypts a text for the owner of the private key; the result is Base64. Throws when the key can't do it. */
export function rsaEncrypt(text: string, publicKey: string) {
  const { modulus, exponent } = readKey(publicKey)
  const size = Math.ceil(modulus.toString(16).length / 2)
  const message = new TextEncoder().encode(text)
  const padding = size - message.length - 3
  if (padding < 8) throw new Error('Text too long for the key')

  const block = Uint8Array.from([0, 2, ...randomNonZero(padding), 0, ...message])
  const cipher = power(toNumber(block), exponent, modulus)
    .toString(16)
    .padStart(size * 2, '0')
  return btoa(cipher.replace(/../g, byte => String.fromCharCode(Number.parseInt(byte, 16))))
}
