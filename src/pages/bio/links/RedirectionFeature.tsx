import Link from 'lucide-react-native/icons/link-2'
import { setNewGuidData } from '@/actions/app/guide'
import { FieldButton } from '@/pages/bio/editing/FieldButton'
import { IconRow } from '@/pages/bio/editing/IconRow'
import { TimeSpan } from '@/pages/bio/times/TimeSpan'
import { TimeZoneButton } from '@/pages/bio/times/TimeZoneButton'
import { redirectionChoice } from '@/pages/bio/times/timeBounds'
import type { LinkFormProps } from './linkForm'
import { useLinkTimes } from './useLinkTimes'

const understood = () => setNewGuidData('REDIRECTION')

/** Where the link leads for a while, and when. */
export function RedirectionFeature(pieces: LinkFormProps) {
  const { form, show } = pieces
  const { times, zone, setTimes } = useLinkTimes(pieces)
  const open = (changes: Parameters<typeof show>[0]) => {
    understood()
    show(changes)
  }
  return (
    <>
      <IconRow source={Link}>
        <FieldButton
          value={form.link.leapUrl}
          placeholder="Enter your redirection link URL"
          onPress={() => open({ writing: 'leapUrl' })}
        />
      </IconRow>
      <TimeSpan
        start={times.leapStartTime}
        end={times.leapEndTime}
        choiceOf={side => redirectionChoice(side, times)}
        onPress={understood}
        onPick={(side, time) => setTimes({ [side === 'start' ? 'leapStartTime' : 'leapEndTime']: time })}
      />
      <TimeZoneButton zone={zone} time={times.leapStartTime} onPress={() => open({ choosingZone: 'Redirection' })} />
    </>
  )
}
