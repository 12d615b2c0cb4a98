import type { LastWords } from './lastWords.types'
import { pageTexts } from './pageTexts'

const KEY = 'lastWords'

/** A browser that closes a page breaks off what its database is still writing; only this storage is fast enough. */
export const lastWords: LastWords | undefined = {
  onClose(say) {
    window.addEventListener('pagehide', () => {
      const text = say()
      if (text) pageTexts.set(KEY, text)
    })
    window.addEventListener('pageshow', ({ persisted }) => {
      if (persisted) pageTexts.remove(KEY) // the page lives on
    })
  },
  take() {
    const text = pageTexts.get(KEY) ?? ''
    pageTexts.remove(KEY)
    return text
  },
}
