import { isRecord } from '@/utils/read'

/** Changes `target` in place: records are merged, null removes a field, everything else is replaced. */
export function mergePatch(target: object, patch: object) {
  const record = target as Record<string, unknown>
  for (const [key, value] of Object.entries(patch)) {
    if (key === '__proto__') continue // all objects share it
    if (value === null) delete record[key]
    else if (isRecord(value)) {
      const field = isRecord(record[key]) ? record[key] : {}
      record[key] = field
      mergePatch(field, value)
    } else record[key] = value
  }
}
