import type { LastWords } from './lastWords.types'

/** Phones give an app time to write when it goes to the background. */
export const lastWords: LastWords | undefined = undefined
