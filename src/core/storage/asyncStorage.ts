// No screen uses this.

import { keyValueStore } from '@/platform/storage/keyValueStore'

// Plain texts in the device's store, for callers that wait by callback.

type OnError = (error: unknown) => void

export const getAsyncStorage = (key: string, onValue: (text: string | null) => void, onError?: OnError) =>
  void keyValueStore.get(key).then(onValue, onError)

export const saveAsyncStorage = (key: string, text: string, onDone?: () => void, onError?: OnError) =>
  void keyValueStore.set(key, text).then(onDone, onError)

export const removeAsyncStorage = (key: string, onDone?: () => void, onError?: OnError) =>
  void keyValueStore.remove([key]).then(onDone, onError)
