import type { Id } from '@/types/common'
import { RequestError } from '@/utils/RequestError'

/** A record's id for its place in an address, whatever a link or an answer has made of it. */
export function segment(id: Id | number | undefined) {
  const text = String(id)
  // Such a name leads to another address however it is written.
  if (text === '.' || text === '..') throw new RequestError(`"${text}" names no record`)
  return encodeURIComponent(text)
}
