/** Shown to those who have refused before. */
interface Reason {
  title: string
  message: string
}

export type AskPermission = (
  wanted: 'images' | 'videos' | 'camera' | 'storage',
  ...why: Reason[]
) => Promise<{
  /** The system's name of the permission. */
  permission: string
  answer: 'granted' | 'denied' | 'never_ask_again'
}>
