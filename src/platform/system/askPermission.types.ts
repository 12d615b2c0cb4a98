export type AskPermission = (wanted: 'images' | 'videos' | 'camera') => Promise<{
  /** The system's name of the permission. */
  permission: string
  answer: 'granted' | 'denied' | 'never_ask_again'
}>
