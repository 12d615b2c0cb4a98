import type { LastWords } from './lastWords.types'

const KEY = 'lastWords'

/** A browser that closes a page breaks off what its database is still writing; only this storage is fast enough. */
export const lastWords: LastWords | undefined = {
  onClose(say) {
    window.addEventListener('pagehide', () => {
      const text = say()
      if (text) localStorage.setItem(KEY, text)
    })
    window.addEventListener('pageshow', ({ persisted }) => {
      if (persisted) localStorage.removeItem(KEY) // the page lives on
    })
  },
  take() {
    const text = localStorage.getItem(KEY) ?? ''
    localStorage.removeItem(KEY)
    return text
  },
}
