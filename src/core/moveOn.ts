import type { Navigation, RootNavigation } from '@/types/routes'

/** Moves the app once an answer is there: `moveOn(screen => screen.goBack())`. Screens have theirs from `useMoveOn`. */
export type MoveOn = (move: (screen: Navigation) => void) => void

/** Does nothing once the creator has left the screen. */
export const whileInFront =
  (screen: Pick<RootNavigation, 'isFocused'> & Navigation): MoveOn =>
  move => {
    if (screen.isFocused()) move(screen)
  }

/** For what leads on from wherever the creator is by then: an opened link, the end of an account. */
export const fromAnywhere =
  (screen: Navigation): MoveOn =>
  move =>
    move(screen)
