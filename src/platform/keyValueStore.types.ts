/** The device's store of texts under keys. */
export interface KeyValueStore {
  get(key: string): Promise<string | null>
  /** The texts in the order of their keys. */
  getMany(keys: string[]): Promise<(string | null)[]>
  set(key: string, text: string): Promise<void>
  setMany(pairs: [key: string, text: string][]): Promise<void>
  remove(keys: string[]): Promise<void>
  keys(): Promise<string[]>
}
