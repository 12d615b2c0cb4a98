import Storage from 'expo-sqlite/kv-store'
import type { KeyValueStore } from './keyValueStore.types'

export const keyValueStore: KeyValueStore = {
  get: key => Storage.getItem(key),
  getMany: async keys => (await Storage.multiGet(keys)).map(([, text]) => text),
  set: (key, text) => Storage.setItem(key, text),
  setMany: pairs => Storage.multiSet(pairs),
  remove: keys => Storage.multiRemove(keys),
  keys: () => Storage.getAllKeys(),
}
