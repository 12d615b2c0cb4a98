// Phones' JavaScript engine has what came until 2022, and these. It lacks `toSorted`, which came along with them.
interface Array<T> {
  findLast<S extends T>(isWanted: (value: T, index: number, array: T[]) => value is S): S | undefined
  findLast(isWanted: (value: T, index: number, array: T[]) => unknown): T | undefined
  findLastIndex(isWanted: (value: T, index: number, array: T[]) => unknown): number
  toReversed(): T[]
  toSpliced(start: number, deleteCount?: number, ...items: T[]): T[]
  with(index: number, value: T): T[]
}
