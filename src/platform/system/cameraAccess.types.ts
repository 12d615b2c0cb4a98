/** Whether the app may use the camera; asks the creator if she hasn't decided yet. */
export type AskForCamera = () => Promise<'authorized' | 'denied'>
