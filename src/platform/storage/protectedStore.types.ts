export interface ProtectedStore {
  get(key: string): Promise<string | null>
  set(key: string, text: string): Promise<void>
}
