/** Gives entries that have nothing else to tell them apart keys by their places. */
export const placed = <Item>(list: readonly Item[] = []) => list.map((item, place) => ({ item, key: String(place) }))
