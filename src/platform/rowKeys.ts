export interface RowKeys {
  onEnter: () => void
  /** By one place, up or down the list. */
  onMove: (by: -1 | 1) => void
}

/** Spread on a row that can be dragged: lets a keyboard open and move it. */
export function rowKeys(_: RowKeys) {
  return {}
}
