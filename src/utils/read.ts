// Answers come from outside. Each reader turns whatever stands there into a value that screens can rely on.

export type Reader<Value> = (value: unknown) => Value

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

export const text: Reader<string> = value =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : ''

/** A text with a meaning of its own; one that this version doesn't know stays as it came. */
export const word = text as <Word extends string>(value: unknown) => Word

/** Large numbers travel as texts. */
export const number: Reader<number> = value => {
  const read = typeof value === 'string' ? Number(value) : value
  return typeof read === 'number' && Number.isFinite(read) ? read : 0
}

/** Some travel as texts or numbers too. */
export const flag: Reader<boolean> = value => value === true || value === 'true' || value === 1

/** One of the given words; the first stands for all others. */
export const oneOf =
  <Word extends string>(first: Word, ...others: Word[]): Reader<Word> =>
  value =>
    others.find(word => word === value) ?? first

/** What may be missing stays missing; `null` counts as missing. */
export const maybe =
  <Value>(read: Reader<Value>): Reader<Value | undefined> =>
  value =>
    value === undefined || value === null ? undefined : read(value)

export const listOf =
  <Item>(read: Reader<Item>): Reader<Item[]> =>
  value =>
    Array.isArray(value) ? value.filter(item => item !== undefined && item !== null).map(read) : []

/** JSON that travels inside a text. */
export const jsonOf =
  <Value>(read: Reader<Value>): Reader<Value> =>
  value => {
    try {
      return read(JSON.parse(text(value)))
    } catch {
      return read(undefined)
    }
  }

/** A record that nobody looks into here. */
export const record: Reader<object> = value => (isRecord(value) ? value : {})

/** Values under names that nobody knows beforehand. */
export const mapOf =
  <Value>(read: Reader<Value>): Reader<Record<string, Value>> =>
  value =>
    isRecord(value) ? Object.fromEntries(Object.entries(value).map(([name, field]) => [name, read(field)])) : {}

/** A record with a reader for each of its fields; other fields are kept as they came. */
export const recordOf =
  <Fields extends object>(readers: { [Name in keyof Fields]-?: Reader<Fields[Name]> }): Reader<Fields> =>
  value => {
    const read = { ...(isRecord(value) ? value : undefined) } as Fields
    for (const name in readers) {
      const field = readers[name](read[name])
      if (field !== undefined) read[name] = field
      else if (name in read) delete read[name]
    }
    return read
  }
