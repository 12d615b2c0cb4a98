import { rootStore } from '@/store/rootStore'
import { setClockLead } from '@/store/userInfo'

const clockLead = () => rootStore.getState().userInfo.clockLead

/** A clock that is wrong by less does no harm: every login lasts longer. */
const TOLERANCE = 5 * 60_000

/** Learns from an answer's `Date` how far the clock was ahead at the question: before the answer, the phone may have slept. */
export function noteServiceTime(date: unknown, askedAt: number) {
  const lead = askedAt - Date.parse(String(date))
  if (Number.isNaN(lead)) return
  const known = lead > TOLERANCE ? lead : 0
  if (Math.abs(known - clockLead()) > TOLERANCE) rootStore.dispatch(setClockLead(known))
}

/** Milliseconds. By a phone's clock that is far ahead, a new login would be over at once. */
export const serviceTime = () => Date.now() - clockLead()
