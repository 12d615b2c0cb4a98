import { keyValueStore } from './keyValueStore'

const KEY = 'crashedStarts'

/** A number that outlives a crash. */
export const crashMark = {
  read: async () => Number(await keyValueStore.get(KEY)),
  write: (count: number) => void keyValueStore.set(KEY, `${count}`).catch(() => {}),
}
