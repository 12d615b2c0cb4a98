// Stands in for the phone's key-value store in unit tests.

const values = new Map<string, string>()

export default {
  getItem: async (key: string) => values.get(key) ?? null,
  multiGet: async (keys: string[]) => keys.map(key => [key, values.get(key) ?? null]),
  setItem: async (key: string, text: string) => {
    values.set(key, text)
  },
  multiSet: async (pairs: [string, string][]) => {
    for (const [key, text] of pairs) values.set(key, text)
  },
  multiRemove: async (keys: string[]) => {
    for (const key of keys) values.delete(key)
  },
  getAllKeys: async () => [...values.keys()],
}
