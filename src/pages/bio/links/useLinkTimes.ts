import { getLocalTimeZone, shownTimes, storedTimes } from '@/pages/bio/times/timeZones'
import { useAppSelector } from '@/store/rootStore'
import type { TimeZoneEntry } from '@/types/template'
import type { LinkForm, LinkFormProps } from './linkForm'

/** The zone that a link's times are given in. A new link starts with the device's. */
export const zoneOf = ({ vid, link }: LinkForm, zones: TimeZoneEntry[]) =>
  link.timeZones || (vid ? '1' : getLocalTimeZone(zones, Date.now()))

/** A link's times as pickers show them; 0 is not set. */
export function useLinkTimes({ form, changeLink }: LinkFormProps) {
  const zones = useAppSelector(state => state.link.timeZoneList)
  const nameOf = (zone?: string) => zones.find(({ value }) => value === zone)?.tz

  const { scheduleStartTime = 0, scheduleEndTime = 0, leapStartTime = 0, leapEndTime = 0, timeZones } = form.link
  const times = shownTimes({ scheduleStartTime, scheduleEndTime, leapStartTime, leapEndTime }, nameOf(timeZones))
  const store = (shown: typeof times, zone: string) =>
    changeLink({ ...storedTimes(shown, nameOf(zone)), timeZones: zone })

  const zone = zoneOf(form, zones)
  return {
    times,
    zone,
    setTimes: (changes: Partial<typeof times>) => store({ ...times, ...changes }, zone),
    /** The pickers go on showing the same. */
    setZone: (chosen: string) => store(times, chosen),
  }
}
