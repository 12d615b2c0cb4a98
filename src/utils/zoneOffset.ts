const MINUTE = 60_000

/** By their IANA names; none for a zone that the device doesn't know. */
const clocks = new Map<string, Intl.DateTimeFormat | undefined>()

function clockOf(timeZone: string) {
  if (!clocks.has(timeZone)) clocks.set(timeZone, makeClock(timeZone))
  return clocks.get(timeZone)
}

function makeClock(timeZone: string) {
  const as = 'numeric'
  const parts = { year: as, month: as, day: as, hour: as, minute: as } as const
  try {
    return new Intl.DateTimeFormat('en-US', { timeZone, hour12: false, ...parts })
  } catch {
    return undefined
  }
}

/** A device knows the zones that there were when its system was made. */
export const isKnownZone = (timeZone: string) => !!clockOf(timeZone)

/** Minutes that a zone is ahead of UTC at a moment; 0 for one that the device doesn't know. */
export function zoneOffset(timeZone: string, moment: number) {
  const clock = clockOf(timeZone)
  if (!clock) return 0
  // "12/24/2026, 24:05". iPhones mix up the parts when they are asked for them one by one.
  const [month = 0, day, year = 0, hour = 0, minute] = clock.format(moment).split(/\D+/).map(Number)
  return Date.UTC(year, month - 1, day, hour % 24, minute) / MINUTE - Math.floor(moment / MINUTE)
}
