function attempt<Result>(use: (texts: Storage) => Result) {
  try {
    return use(window.localStorage)
  } catch {
    return null
  }
}

/** The simple storage of a page, at once and shared by all tabs. Where the browser refuses it, it stays empty. */
export const pageTexts = {
  get: (key: string) => attempt(texts => texts.getItem(key)),
  set: (key: string, text: string) => attempt(texts => texts.setItem(key, text)),
  remove: (key: string) => attempt(texts => texts.removeItem(key)),
}
