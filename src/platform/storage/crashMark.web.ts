const KEY = 'crashedStarts'

/** In the simple page storage: unlike the page's database it still takes a value while the page is being closed. */
export const crashMark = {
  read: async () => Number(localStorage.getItem(KEY)),
  write: (count: number) => localStorage.setItem(KEY, `${count}`),
}
