import type { ProductPage } from '@/types/product'
import type { RootState } from './slices'

// What the device keeps of values that grow for as long as the app is used.

const OPENED = 20
const FITS = 500
const ROWS = 64

/** The products that were opened last, without what was recommended beside them. */
export const lastOpened = (entries: RootState['kelpaStore']['recommendMap']): typeof entries =>
  Object.fromEntries(
    Object.entries(entries)
      .sort(([, one], [, other]) => other.openedAt - one.openedAt)
      .slice(0, OPENED)
      .map(([key, entry]) => [key, { ...entry, recommendData: {} }]),
  )

/** The same as everybody sees them, without the hearts and links of whoever has opened them. */
export const openedByAnybody = (entries: RootState['kelpaStore']['recommendMap']): typeof entries =>
  Object.fromEntries(
    Object.entries(lastOpened(entries)).map(([key, { productItem, ...entry }]) => {
      const item = { ...productItem.item, isCollect: false, shortUrl: '' }
      return [key, { ...entry, productItem: { ...productItem, item } }]
    }),
  )

/** How the pictures that were seen last fit their frames. */
export const lastFits = (fits: RootState['imageSlice']['imageDictionaries']): typeof fits =>
  Object.fromEntries(Object.entries(fits).slice(-FITS))

/** The first screens of a long list. It ends there until it is loaded: its next page begins far below. */
export const firstProducts = (page: Partial<ProductPage>): typeof page =>
  page.data && page.data.length > ROWS ? { ...page, data: page.data.slice(0, ROWS), pagination: undefined } : page
