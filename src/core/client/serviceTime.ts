import { rootStore } from '@/store/rootStore'
import { setClockLead } from '@/store/userInfo'

const clockLead = () => rootStore.getState().userInfo.clockLead

/** No login is as short as this. */
const TOLERANCE = 5 * 60_000

/** Learns from an answer's `Date` how far the phone's clock is ahead. The answer itself may have come while it slept. */
export function noteServiceTime(date: unknown, askedAt: number) {
  const lead = askedAt - Date.parse(String(date))
  if (Number.isNaN(lead)) return
  const known = lead > TOLERANCE ? lead : 0
  if (Math.abs(known - clockLead()) > TOLERANCE) rootStore.dispatch(setClockLead(known))
}

/** Milliseconds; by a phone's clock that is ahead, a login could be over in the moment in which it comes. */
export const serviceTime = () => Date.now() - clockLead()
