import * as SecureStore from 'expo-secure-store'
import type { ProtectedStore } from './protectedStore.types'

/** The system's store for secrets. */
export const protectedStore: ProtectedStore | undefined = {
  get: key => SecureStore.getItemAsync(key),
  set: (key, text) => SecureStore.setItemAsync(key, text),
}
