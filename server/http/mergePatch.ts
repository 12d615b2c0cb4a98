type Json = null | boolean | number | string | Json[] | { [key: string]: Json }

const isRecord = (value: unknown): value is Record<string, Json> =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

/** Changes `target` in place: records are merged, null removes a field, everything else is replaced. */
export function mergePatch(target: object, patch: object) {
  const record = target as Record<string, Json>
  for (const [key, value] of Object.entries(patch as Record<string, Json>)) {
    if (key === '__proto__') continue // all objects share it
    if (value === null) delete record[key]
    else if (isRecord(value)) {
      const field = record[key]
      record[key] = isRecord(field) ? field : {}
      mergePatch(record[key], value)
    } else record[key] = value
  }
}
