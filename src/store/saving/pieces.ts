import { isPlainObject } from '@reduxjs/toolkit'

/** Longer lists and records are saved in pieces, so that a change writes only the pieces that it touched. */
const PIECE_LENGTH = 25

/** Stand for a long list or record in the text of its field; no service names a field like this. */
const LIST = '/list'
const RECORD = '/record'

/** By their numbers on the device: the rows of a long list, or a long record's names and values in turns. */
export type Pieces = unknown[][]

/** Takes long lists and records out of a value. Pieces that were there last time keep their numbers. */
export function takeApart(value: unknown, last: Pieces) {
  const pieces: Pieces = []

  const numberOf = (piece: unknown[]) => {
    let number = last.findIndex(known => known?.length === piece.length && startsWith(piece, known))
    if (number < 0) number = firstFree(last, pieces)
    pieces[number] = piece
    return number
  }
  const withoutLongParts = (part: unknown): unknown => {
    const isList = Array.isArray(part)
    if (!isList && !isPlainObject(part)) return part
    const members = isList ? part : Object.entries(part).flat()
    if (members.length > PIECE_LENGTH) return { [isList ? LIST : RECORD]: cut(members, last).map(numberOf) }
    return isList ? part : mapValues(part, withoutLongParts)
  }

  return { rest: withoutLongParts(value), pieces }
}

const startsWith = (members: unknown[], piece: unknown[], place = 0) =>
  piece.every((member, offset) => member === members[place + offset])

/** Whole pieces of the last time are found again wherever they stand now. */
function cut(members: unknown[], last: Pieces) {
  const whole = new Map(last.filter(piece => piece.length === PIECE_LENGTH).map(piece => [piece[0], piece]))
  const pieces: Pieces = []
  let loose: unknown[] = []
  for (let place = 0; place < members.length; ) {
    const known = whole.get(members[place])
    const isThere = known && startsWith(members, known, place)
    if (loose.length && (isThere || loose.length === PIECE_LENGTH)) {
      pieces.push(loose)
      loose = []
    }
    if (isThere) pieces.push(known)
    else loose.push(members[place])
    place += isThere ? PIECE_LENGTH : 1
  }
  return loose.length ? [...pieces, loose] : pieces
}

function firstFree(...taken: Pieces[]) {
  let number = 0
  while (taken.some(pieces => pieces[number])) number++
  return number
}

/** The value that was taken apart. */
export function putTogether(rest: unknown, pieces: Pieces): unknown {
  if (!isPlainObject(rest)) return rest
  const { [LIST]: list, [RECORD]: record } = rest as Record<string, number[] | undefined>
  const members = (list ?? record)?.flatMap(number => pieces[number] ?? [])
  if (list) return members
  if (members) return Object.fromEntries(pairs(members))
  return mapValues(rest, part => putTogether(part, pieces))
}

const pairs = (members: unknown[]) =>
  members.flatMap((name, place) => (place % 2 ? [] : [[name, members[place + 1]] as [string, unknown]]))

const mapValues = (record: object, change: (value: unknown) => unknown) =>
  Object.fromEntries(Object.entries(record).map(([name, value]) => [name, change(value)]))
