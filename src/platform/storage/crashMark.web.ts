import { pageTexts } from './pageTexts'

const KEY = 'crashedStarts'

/** In the simple page storage: unlike the page's database it still takes a value while the page is being closed. */
export const crashMark = {
  read: async () => Number(pageTexts.get(KEY)),
  write: (count: number) => void pageTexts.set(KEY, `${count}`),
}
