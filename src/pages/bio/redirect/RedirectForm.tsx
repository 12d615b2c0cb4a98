import Signpost from 'lucide-react-native/icons/signpost'
import { StyleSheet, View } from 'react-native'
import { setNewGuidData } from '@/actions/app/guide'
import { AlertText } from '@/components/fields/AlertText'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { FieldButton } from '@/pages/bio/editing/FieldButton'
import { IconRow } from '@/pages/bio/editing/IconRow'
import { SheetHeading } from '@/pages/bio/editing/SheetHeading'
import { TimeSpan } from '@/pages/bio/times/TimeSpan'
import { TimeZoneButton } from '@/pages/bio/times/TimeZoneButton'
import { pageRedirectChoice } from '@/pages/bio/times/timeBounds'
import { ZonesNeeded } from '@/pages/bio/times/ZonesNeeded'
import type { RedirectDraft } from './useRedirectDraft'

interface RedirectFormProps {
  draft: RedirectDraft
  /** It was handed in with something missing. */
  isRefused: boolean
  show: (view: 'address' | 'zone') => void
}

export function RedirectForm({ draft, isRefused, show }: RedirectFormProps) {
  const { redirect, start, end, zone, isRunning, setTimes } = draft
  return (
    <View style={styles.form}>
      <View>
        <SheetHeading
          title="REDIRECT"
          desc="Redirect traffic to your Bio to the link you configure in the specified time span below."
        />
      </View>
      <IconRow source={Signpost}>
        <FieldButton
          value={redirect.redirectUrl}
          placeholder="Enter the Redirect URL"
          disabled={isRunning}
          valueTextColor={isRunning ? COLORS.gray14 : undefined}
          style={isRefused && !redirect.redirectUrl && styles.missing}
          onPress={() => show('address')}
        />
      </IconRow>
      <ZonesNeeded>
        <View>
          <TimeSpan
            start={start}
            end={end}
            choiceOf={side => pageRedirectChoice(side, start, end)}
            onPress={() => setNewGuidData('REDIRECT_LINK')}
            onPick={(side, time) => setTimes({ [side]: time })}
            isStartLocked={isRunning}
            isIncomplete={isRefused}
          />
          {isRefused && <AlertText style={styles.warning} text="The highlighted required field(s) are missing." />}
        </View>
        <TimeZoneButton zone={zone} time={start} disabled={isRunning} onPress={() => show('zone')} />
      </ZonesNeeded>
    </View>
  )
}

const styles = StyleSheet.create({
  form: { paddingHorizontal: pt(32), gap: pt(36) },
  missing: { borderWidth: 1, borderColor: COLORS.red },
  warning: { ...FONTS.SFProText300, marginTop: pt(16), fontSize: pt(26), color: COLORS.red },
})
