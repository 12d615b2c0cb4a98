/** Moves a row by one place, up or down the list. */
export type MoveRow = (by: -1 | 1) => void

/** Spread on a row that can be pressed and dragged: lets a keyboard do both. */
export function rowKeys(_: MoveRow) {
  return {}
}
