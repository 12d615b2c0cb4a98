import { type Pieces, putTogether, takeApart } from './pieces'

/** What the device holds of a field: a text under the field's path, and for long lists others under `path#0`, `path#1` … */
export interface Held {
  value: unknown
  pieces: Pieces
}

const NOTHING: Held = { value: undefined, pieces: [] }

/**
 * The texts that differ from what the device holds; an empty one stands for nothing. In this order the device holds
 * the old or the new value, wherever the writing breaks off.
 */
export function newTexts(path: string, value: unknown, last = NOTHING) {
  const { rest, pieces } = takeApart(value, last.pieces)
  const added = pieces.flatMap((piece, number) =>
    last.pieces[number] ? [] : [[`${path}#${number}`, JSON.stringify(piece)] as const],
  )
  const emptied = last.pieces.flatMap((_, number) => (pieces[number] ? [] : [[`${path}#${number}`, ''] as const]))
  return {
    texts: [...added, [path, JSON.stringify(rest) ?? ''] as const, ...emptied],
    nowHeld: { value, pieces },
  }
}

/** What the texts of a device hold, by paths. */
export function readTexts(texts: Record<string, string>) {
  const fields = new Map<string, Held>()
  for (const [key, text] of Object.entries(texts).filter(([, text]) => text)) {
    const [path = '', number] = key.split('#')
    const { value, pieces } = fields.get(path) ?? { value: null, pieces: [] }
    if (number) pieces[Number(number)] = (parse(text) ?? []) as unknown[]
    fields.set(path, { value: number ? value : parse(text), pieces })
  }
  for (const field of fields.values()) field.value = putTogether(field.value, field.pieces)
  return fields
}

export function parse(text: string): unknown {
  try {
    return JSON.parse(text)
  } catch {
    return null
  }
}
