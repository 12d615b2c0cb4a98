import type { AskPermission } from './askPermission.types'

/** Only Android wants to be asked beforehand: elsewhere the picker and the camera ask by themselves. */
export const askPermission: AskPermission | undefined = undefined
