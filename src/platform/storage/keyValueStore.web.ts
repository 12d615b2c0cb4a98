import type { KeyValueStore } from './keyValueStore.types'

// The page's database: plain page storage ends at about 5 MB, less than a long-used account holds.

const STORE = 'values'

const asPromise = <Result>(request: IDBRequest<Result>) =>
  new Promise<Result>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result)
    request.onerror = () => reject(request.error)
  })

let database: Promise<IDBDatabase> | undefined

async function open() {
  const request = indexedDB.open('kelpa', 1)
  request.onupgradeneeded = () => request.result.createObjectStore(STORE)
  return asPromise(request)
}

async function begin(mode: IDBTransactionMode) {
  database ??= open()
  return (await database).transaction(STORE, mode)
}

/** Safari ends the connection of a page that was in the background for a while. */
async function transaction(mode: IDBTransactionMode) {
  try {
    return await begin(mode)
  } catch {
    database = undefined
    return begin(mode)
  }
}

async function read<Result>(work: (values: IDBObjectStore) => Promise<Result>) {
  return work((await transaction('readonly')).objectStore(STORE))
}

async function write(work: (values: IDBObjectStore) => void) {
  const writing = await transaction('readwrite')
  const end = new AbortController()
  const written = new Promise<void>((resolve, reject) => {
    writing.oncomplete = () => resolve()
    writing.onerror = () => reject(writing.error)
    writing.onabort = () => reject(writing.error)
    // Where the browser ends the connection in the last moment of a write, it says nothing else.
    writing.db.addEventListener('close', reject, { signal: end.signal })
    work(writing.objectStore(STORE))
    // Safari freezes a page that was left: a write that has not ended by then would keep the next start from reading.
    writing.commit?.()
  })
  return written.finally(() => end.abort())
}

export const keyValueStore: KeyValueStore = {
  get: async key => (await read(values => asPromise<string | undefined>(values.get(key)))) ?? null,
  async getAllUnder(prefix) {
    const range = IDBKeyRange.bound(prefix, `${prefix}\uffff`)
    const [keys, texts] = await read(values =>
      Promise.all([asPromise(values.getAllKeys(range)), asPromise<string[]>(values.getAll(range))]),
    )
    return Object.fromEntries(keys.map((key, place) => [`${key}`.slice(prefix.length), texts[place] ?? '']))
  },
  set: (key, text) => write(values => values.put(text, key)),
  setMany: pairs =>
    write(values => {
      for (const [key, text] of pairs) values.put(text, key)
    }),
  remove: keys =>
    write(values => {
      for (const key of keys) values.delete(key)
    }),
  keys: async () => (await read(values => asPromise(values.getAllKeys()))).map(String),
}
