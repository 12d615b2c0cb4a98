import type { PickDate } from './pickDate.types'

/** Only Android has dialogs for it: elsewhere the app shows a `DateField` in one of its own. */
export const pickDate = undefined as PickDate | undefined
