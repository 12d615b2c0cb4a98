import { setNewGuidData } from '@/actions/app/guide'
import { initTimeZoneData } from '@/actions/bio/timeZones'
import { TimeSpan } from '@/pages/bio/times/TimeSpan'
import { TimeZoneButton } from '@/pages/bio/times/TimeZoneButton'
import { scheduleChoice } from '@/pages/bio/times/timeBounds'
import { useAppDispatch } from '@/store/rootStore'
import type { LinkFormProps } from './linkForm'
import { useLinkTimes } from './useLinkTimes'

const understood = () => setNewGuidData('SCHEDULE')

/** When visitors see the link. */
export function ScheduleFeature(pieces: LinkFormProps) {
  const dispatch = useAppDispatch()
  const { times, zone, setTimes } = useLinkTimes(pieces)
  return (
    <>
      <TimeSpan
        start={times.scheduleStartTime}
        end={times.scheduleEndTime}
        choiceOf={side => scheduleChoice(side, times)}
        onPress={understood}
        onPick={(side, time) => {
          if (side === 'end') return setTimes({ scheduleEndTime: time })
          setTimes({ scheduleStartTime: time })
          void dispatch(initTimeZoneData())
        }}
      />
      <TimeZoneButton
        zone={zone}
        time={times.scheduleStartTime}
        onPress={() => {
          understood()
          pieces.show({ choosingZone: 'Schedule' })
        }}
      />
    </>
  )
}
