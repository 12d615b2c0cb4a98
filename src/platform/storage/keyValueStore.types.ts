/** The device's store of texts under keys. */
export interface KeyValueStore {
  get(key: string): Promise<string | null>
  /** All texts whose keys begin with the prefix, by the rest of their keys. */
  getAllUnder(prefix: string): Promise<Record<string, string>>
  set(key: string, text: string): Promise<void>
  setMany(pairs: [key: string, text: string][]): Promise<void>
  remove(keys: string[]): Promise<void>
  keys(): Promise<string[]>
}
