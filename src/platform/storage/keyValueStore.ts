import Storage from 'expo-sqlite/kv-store'
import type { KeyValueStore } from './keyValueStore.types'

export const keyValueStore: KeyValueStore = {
  get: key => Storage.getItem(key),
  async getAllUnder(prefix) {
    const keys = (await Storage.getAllKeys()).filter(key => key.startsWith(prefix))
    const pairs = await Storage.multiGet(keys)
    return Object.fromEntries(pairs.map(([key, text]) => [key.slice(prefix.length), text ?? '']))
  },
  set: (key, text) => Storage.setItem(key, text),
  setMany: pairs => Storage.multiSet(pairs),
  remove: keys => Storage.multiRemove(keys),
  keys: () => Storage.getAllKeys(),
}
