import type { KeyValueStore } from './keyValueStore.types'

// Stands in for the device's store in unit tests.

const texts = new Map<string, string>()

export const keyValueStore: KeyValueStore = {
  get: async key => texts.get(key) ?? null,
  getAllUnder: async prefix =>
    Object.fromEntries(
      [...texts].flatMap(([key, text]) => (key.startsWith(prefix) ? [[key.slice(prefix.length), text]] : [])),
    ),
  set: async (key, text) => void texts.set(key, text),
  setMany: async pairs => {
    for (const [key, text] of pairs) texts.set(key, text)
  },
  remove: async keys => {
    for (const key of keys) texts.delete(key)
  },
  keys: async () => [...texts.keys()],
}
