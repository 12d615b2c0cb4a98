import type { OtherTabs } from './otherTabs.types'

/** A phone opens the app once. */
export const otherTabs: OtherTabs | undefined = undefined
