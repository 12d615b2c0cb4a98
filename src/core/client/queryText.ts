/** A query as the services read it: a list repeats its name, or numbers it, and a record's names stand in brackets. */
export function queryText(fields: object, lists: 'repeated' | 'numbered') {
  const pairs = (name: string, value: unknown): string[] => {
    if (value === undefined) return []
    if (value === null || typeof value !== 'object') {
      return [`${encodeURIComponent(name)}=${encodeURIComponent(String(value ?? ''))}`]
    }
    const isRepeated = Array.isArray(value) && lists === 'repeated'
    return Object.entries(value).flatMap(([key, part]) => pairs(isRepeated ? name : `${name}[${key}]`, part))
  }
  return Object.entries(fields)
    .flatMap(([name, value]) => pairs(name, value))
    .join('&')
}
