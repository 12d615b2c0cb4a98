import type { UserRecord } from '@/types/account'

const seconds = (text: string | undefined) => Number.parseInt(text ?? '', 10) || 0

/** Accounts older than the help bubbles get step pop-ups instead. */
export const signedUpBeforeBubbles = (user: Partial<UserRecord> | undefined) =>
  seconds(user?.signUpUtc) < seconds(user?.activityUtc)
