import { useMemo, useRef, useState } from 'react'
import { getLocalTimeZone, shownTimes, storedTimes } from '@/pages/bio/times/timeZones'
import { useAppSelector } from '@/store/rootStore'
import type { BioRedirectRecord } from '@/types/redirect'
import { REDIRECT_STATUS } from '@/utils/redirectStatus'

const NONE: BioRedirectRecord = { redirectUrl: '', startTime: '', endTime: '', timezone: '' }

export type RedirectDraft = ReturnType<typeof useRedirectDraft>

/** The redirection as it stands in the form: the service's, or what the creator has made of it since. */
export function useRedirectDraft() {
  const loaded = useAppSelector(state => state.link.linkRedirectData)
  const zones = useAppSelector(state => state.link.timeZoneList)
  const [draft, setDraft] = useState<{ record: BioRedirectRecord; madeFrom: string }>()
  const version = JSON.stringify(loaded)
  /** One made before the service had answered would hide a redirection that runs. */
  const changed = !loaded || draft?.madeFrom === version ? draft?.record : undefined
  const redirect = changed ?? loaded ?? NONE
  /** Then only its end can be moved. */
  const isRunning = loaded?.status === REDIRECT_STATUS.ASSERTING
  const newest = useRef({ loaded, version, isRunning })
  newest.current = { loaded, version, isRunning }
  const change = (changes: Partial<BioRedirectRecord>) =>
    setDraft({ record: { ...redirect, ...changes }, madeFrom: version })

  // Each of the two times goes by the offset that its zone has then.
  const nameOf = (zone: string) => zones.find(({ value }) => value === zone)?.tz
  const shown = (time: string) => shownTimes({ time }, nameOf(redirect.timezone)).time
  const stored = (time: number, zone: string) => `${storedTimes({ time }, nameOf(zone)).time || ''}`

  const start = shown(redirect.startTime)
  const end = shown(redirect.endTime)
  const localZone = useMemo(() => getLocalTimeZone(zones, start || Date.now()), [zones, start])
  const zone = redirect.timezone || localZone
  const store = (startTime: number, endTime: number, timezone: string) =>
    change({ startTime: stored(startTime, timezone), endTime: stored(endTime, timezone), timezone })

  return {
    redirect,
    start,
    end,
    zone,
    isComplete: Boolean(redirect.redirectUrl && redirect.startTime && redirect.endTime),
    isRunning,
    change,
    setTimes: (times: { start?: number; end?: number }) =>
      store((!isRunning && times.start) || start, times.end ?? end, zone),
    /** The pickers go on showing the same. */
    setZone: (chosen: string) => store(start, end, chosen),
    /** Goes back to the service's. */
    forget: () => setDraft(undefined),
    /** Goes on from the service's once that has taken a record: with what was changed since. */
    goOnFrom: (saved: BioRedirectRecord) =>
      setDraft(now => {
        if (!now || now.record === saved) return undefined
        const { loaded, version, isRunning } = newest.current
        const record = loaded && isRunning ? { ...loaded, endTime: now.record.endTime } : now.record
        return { record, madeFrom: version }
      }),
  }
}
