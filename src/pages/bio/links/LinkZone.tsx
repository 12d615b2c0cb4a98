import { TimeZoneList } from '@/pages/bio/times/TimeZoneList'
import type { LinkFormProps } from './linkForm'
import { useLinkTimes } from './useLinkTimes'

/** Chooses the zone of a link's times. */
export function LinkZone(pieces: LinkFormProps) {
  const { times, zone, setZone } = useLinkTimes(pieces)
  return (
    <TimeZoneList
      zone={zone}
      time={pieces.form.choosingZone === 'Schedule' ? times.scheduleStartTime : times.leapStartTime}
      onPick={chosen => {
        setZone(chosen)
        pieces.show({ choosingZone: undefined })
      }}
    />
  )
}
