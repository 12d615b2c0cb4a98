export const LETTERS = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ#']

export interface Named {
  id: string
  brandName: string
}

/** A line of the list: the letter over a section, or one of its entries. */
export interface Line<Entry> {
  top: number
  height: number
  letter: string
  entry?: Entry
}

/** Names that begin with anything but a Latin letter stand together at the end. */
function letterOf(name: string) {
  const first = name.charAt(0).toUpperCase()
  return /^[A-Z]$/.test(first) ? first : '#'
}

/** The entries under their letters, each in the order given. A letter without entries begins where the next one does. */
export function letterLines<Entry extends Named>(entries: Entry[], height: { title: number; row: number }) {
  const sections = new Map(LETTERS.map(letter => [letter, [] as Entry[]]))
  for (const entry of entries) sections.get(letterOf(entry.brandName))?.push(entry)

  const lines: Line<Entry>[] = []
  const starts: number[] = []
  let top = 0
  for (const [letter, section] of sections) {
    starts.push(top)
    for (const entry of section.length ? [undefined, ...section] : []) {
      const line = { top, height: entry ? height.row : height.title, letter, entry }
      lines.push(line)
      top += line.height
    }
  }
  return { lines, starts, height: top }
}
