import { deleteDatabaseAsync, openDatabaseAsync, type SQLiteDatabase } from 'expo-sqlite'
import type { KeyValueStore } from './keyValueStore.types'

// File and table are those of the package's own store. That one writes several texts over a second connection, though,
// and one connection can't write while another reads.

const FILE = 'ExpoSQLiteStorage'

let database: Promise<SQLiteDatabase> | undefined

/** With a broken file, as a failing memory leaves it, no start would find or keep anything. The next try gets a new one. */
async function replaceBroken<Result>(opened: SQLiteDatabase, work: Promise<Result>) {
  try {
    return await work
  } catch (error) {
    if (/malformed|not a database/.test(`${error}`)) {
      database = undefined
      await opened.closeAsync()
      await deleteDatabaseAsync(FILE)
    }
    throw error
  }
}

async function open() {
  const opened = await openDatabaseAsync(FILE)
  // When the app's code starts anew, the connection of the last run may still be at work.
  const begin = `
    PRAGMA busy_timeout = 5000;
    CREATE TABLE IF NOT EXISTS storage (key TEXT PRIMARY KEY NOT NULL, value TEXT);
  `
  await replaceBroken(opened, opened.execAsync(begin))
  return opened
}

function connection() {
  database ??= open().catch(error => {
    database = undefined // the next one to ask tries again
    throw error
  })
  return database
}

async function read(from: string, to = from) {
  const texts = 'SELECT key, value FROM storage WHERE key BETWEEN ? AND ?'
  const opened = await connection()
  return replaceBroken(opened, opened.getAllAsync<{ key: string; value: string }>(texts, from, to))
}

let lastWrite: Promise<unknown> = Promise.resolve()

/** One after another: side by side, the older of two texts could be the one that stays. */
function write(statement: string, values: unknown[]) {
  const run = async () => void (await (await connection()).runAsync(statement, JSON.stringify(values)))
  const written = lastWrite.then(run, run)
  lastWrite = written
  return written
}

const setMany = (pairs: [key: string, text: string][]) =>
  write(
    `INSERT INTO storage (key, value) SELECT value ->> 0, value ->> 1 FROM json_each(?) WHERE true
      ON CONFLICT (key) DO UPDATE SET value = excluded.value`,
    pairs,
  )

const LAST = '\uffff'

export const keyValueStore: KeyValueStore = {
  get: async key => (await read(key))[0]?.value ?? null,
  async getAllUnder(prefix) {
    const rows = await read(prefix, prefix + LAST)
    return Object.fromEntries(rows.map(({ key, value }) => [key.slice(prefix.length), value]))
  },
  set: (key, text) => setMany([[key, text]]),
  setMany,
  remove: keys => write('DELETE FROM storage WHERE key IN (SELECT value FROM json_each(?))', keys),
  keys: async () => (await read('', LAST)).map(({ key }) => key),
}
