import type { TrackEventType, TrackSession } from '@/types/tracking'
import { randomString } from '@/utils/randomString'

/** A page view that comes later than this after the last one opens a new session. */
const SESSION_PAUSE = 30 * 60 * 1000

const isRunning = (session: Partial<TrackSession>): session is TrackSession => Boolean(session.last_vt)

const newSession = (now: number): TrackSession => ({
  last_vt: String(now),
  session_id: randomString(),
  v_num: 1,
  s_clk: 0,
  spm_ref: '',
})

/**
 * Applies an event to the session: `sent` is what goes out with the event, `kept` what the next one builds on,
 * `elapsed` the time since the last page view.
 */
export function stepSession(session: Partial<TrackSession>, type: TrackEventType, position: string, now: number) {
  if (!isRunning(session)) {
    const first = newSession(now)
    return { sent: first, kept: first }
  }
  const elapsed = now - Number(session.last_vt)
  if (type === 'pageview' && elapsed > SESSION_PAUSE) {
    const next = newSession(now)
    return { sent: next, kept: { ...next, last_vt: now, spm_ref: session.spm_ref } }
  }
  const sent = { ...session }
  if (type === 'pageview') {
    sent.v_num += 1
    sent.last_vt = now
  }
  if (type === 'click') sent.s_clk += 1
  return { sent, kept: { ...sent, spm_ref: position }, elapsed }
}
