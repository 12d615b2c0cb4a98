import { keyValueStore } from '@/platform/storage/keyValueStore'

/** Values on the device that live apart from the root state, kept as JSON text under their keys. */

async function get<Value>(key: string): Promise<Value | undefined>
async function get(keys: string[]): Promise<unknown[] | undefined>
async function get(keys: string | string[]) {
  try {
    return await (typeof keys === 'string' ? read(keys) : Promise.all(keys.map(read)))
  } catch {
    // a value that can't be read counts as never stored
  }
}

async function read(key: string): Promise<unknown> {
  const text = await keyValueStore.get(key)
  return text === null ? undefined : JSON.parse(text)
}

async function save(key: string, value: unknown): Promise<true>
async function save(pairs: [key: string, value: unknown][]): Promise<true>
async function save(key: string | [string, unknown][], value?: unknown) {
  const pairs = typeof key === 'string' ? [[key, value] as const] : key
  await keyValueStore.setMany(pairs.map(([name, entry]) => [name, JSON.stringify(entry)]))
  return true
}

/** Merges a record into the stored one; a text takes the place of what is stored. Unlike `save` it never fails. */
async function update(key: string, value: string | object) {
  try {
    await save(key, typeof value === 'string' ? value : { ...(await get<object>(key)), ...value })
  } catch {
    // what was stored stays
  }
}

/** Appends to a stored list. */
async function push(key: string, item: unknown) {
  const list = (await get<unknown>(key)) ?? []
  if (!Array.isArray(list)) {
    throw new Error(`Existing value for key "${key}" must be of type null or Array, received ${typeof list}.`)
  }
  await save(key, [...list, item])
}

export const StorageUtil = {
  get,
  save,
  update,
  push,
  delete: (keys: string | string[]) => keyValueStore.remove([keys].flat()),
  keys: () => keyValueStore.keys(),
}
