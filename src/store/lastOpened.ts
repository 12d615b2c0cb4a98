import type { RootState } from './rootReducer'

const LENGTH = 20

/** The products that were opened last, without what was recommended beside them. */
export const lastOpened = (entries: RootState['kelpaStore']['recommendMap']): typeof entries =>
  Object.fromEntries(
    Object.entries(entries)
      .toSorted(([, one], [, other]) => other.openedAt - one.openedAt)
      .slice(0, LENGTH)
      .map(([key, entry]) => [key, { ...entry, recommendData: {} }]),
  )
