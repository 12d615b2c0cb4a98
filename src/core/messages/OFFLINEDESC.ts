/** What the app says when a request got no answer: to a change, and to a question. */
export const OFFLINEDESC = {
  SAVEERROR: 'You cannot save changes. Please check your internet connection and try again.',
  OFFINTERENT: 'Please check your internet connection and try again.',
} as const
