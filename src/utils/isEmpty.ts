// No screen uses this.

/** Nothing, false, 0, a blank text, or a list or record without members. */
export function isEmpty(value: unknown) {
  if (typeof value === 'string') return !value.trim()
  return !value || (typeof value === 'object' && Object.keys(value).length === 0)
}
