import { readFileSync } from 'node:fs'
import { TextDecoder } from 'node:util'
import { runInThisContext } from 'node:vm'
import { deleteDatabaseAsync, openDatabaseAsync, type SQLiteDatabase } from 'expo-sqlite'
import { keyValueStore } from './keyValueStore'

jest.unmock('./keyValueStore')
jest.mock('expo-sqlite', () => ({ openDatabaseAsync: jest.fn(), deleteDatabaseAsync: jest.fn() }))

/** The package's database for browsers, behind the functions that phones have: it judges the same SQL. */
async function realDatabase() {
  // It needs what the engine of phones lacks.
  Object.assign(globalThis, { TextDecoder, WebAssembly: runInThisContext('WebAssembly') })
  const folder = `${process.cwd()}/node_modules/expo-sqlite/web/wa-sqlite`
  const wasmBinary = readFileSync(`${folder}/wa-sqlite.wasm`)
  const sqlite = require(`${folder}/sqlite-api`).Factory(await require(`${folder}/wa-sqlite`)({ wasmBinary }))
  const database = await sqlite.open_v2(':memory:')
  async function run(source: string, ...values: string[]) {
    const rows: object[] = []
    for await (const statement of sqlite.statements(database, source)) {
      sqlite.bind_collection(statement, values)
      const names: string[] = sqlite.column_names(statement)
      while ((await sqlite.step(statement)) === 100) {
        const row: unknown[] = sqlite.row(statement)
        rows.push(Object.fromEntries(names.map((name, place) => [name, row[place]])))
      }
    }
    return rows
  }
  return { execAsync: run, runAsync: run, getAllAsync: run, closeAsync: async () => {} } as never
}

test('a phone gives back the last text written under a key, also when its database opens only at the second try', async () => {
  jest.mocked(openDatabaseAsync).mockRejectedValueOnce(new Error('database is locked')).mockReturnValue(realDatabase())
  await expect(keyValueStore.get('root/a')).rejects.toThrow('locked')

  void keyValueStore.set('root/a', 'old')
  void keyValueStore.setMany([
    ['root/a', '{"price":"5"}'],
    ['root/b', '7'],
    ['rooted', '“ü”'],
  ])
  void keyValueStore.set('gone', '')
  await keyValueStore.remove(['gone'])

  expect(await keyValueStore.getAllUnder('root/')).toEqual({ a: '{"price":"5"}', b: '7' })
  expect(await keyValueStore.get('rooted')).toBe('“ü”')
  expect(await keyValueStore.get('gone')).toBeNull()
  expect(await keyValueStore.keys()).toEqual(['root/a', 'root/b', 'rooted'])
})

test('a phone whose database is broken gets a new one', async () => {
  const broken = (await jest.mocked(openDatabaseAsync).mock.results.at(-1)?.value) as SQLiteDatabase
  await broken.execAsync(`
    PRAGMA writable_schema = ON;
    UPDATE sqlite_schema SET rootpage = 99;
    PRAGMA writable_schema = RESET;
  `)
  jest.mocked(openDatabaseAsync).mockReturnValue(realDatabase())
  await expect(keyValueStore.keys()).rejects.toThrow('malformed')
  expect(deleteDatabaseAsync).toHaveBeenCalledWith('ExpoSQLiteStorage')

  await keyValueStore.set('root/a', 'new')
  expect(await keyValueStore.keys()).toEqual(['root/a'])
})
