// No screen uses this.

const TEXTS = { en: { appName: 'DuvizIzoVov', signIn: { title: 'welcome' } } }

/** The text under a path such as "signIn.title", or the path itself where there is none. */
export function translate(path: string) {
  const found = path.split('.').reduce<unknown>((texts, key) => Object(texts)[key], TEXTS.en)
  return typeof found === 'string' ? found : path
}
