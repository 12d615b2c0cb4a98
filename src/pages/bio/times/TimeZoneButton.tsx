import Globe from 'lucide-react-native/icons/globe'
import { StyleSheet } from 'react-native'
import { InputButton } from '@/components/buttons/InputButton'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'
import { IconRow } from '@/pages/bio/editing/IconRow'
import { useAppSelector } from '@/store/rootStore'
import { getTimeZone } from './timeZones'

interface TimeZoneButtonProps {
  /** The entry's `value`. */
  zone: string
  /** The zone is named as it is then; 0 is now. */
  time: number
  disabled?: boolean
  onPress: () => void
}

export function TimeZoneButton({ zone, time, disabled, onPress }: TimeZoneButtonProps) {
  const entry = useAppSelector(state => state.link.timeZoneList.find(({ value }) => value === zone))
  return (
    <IconRow source={Globe}>
      <InputButton
        title={entry && getTimeZone(entry, time || Date.now())}
        numberOfLines={1}
        disabled={disabled}
        onPress={onPress}
        style={styles.box}
        textStyle={[styles.text, disabled && styles.faint]}
      />
    </IconRow>
  )
}

const styles = StyleSheet.create({
  box: { width: '100%', height: pt(74), paddingHorizontal: pt(28), borderRadius: pt(8), backgroundColor: COLORS.gary2 },
  text: { width: '100%', fontSize: pt(28), color: COLORS.weightBlack },
  faint: { color: COLORS.gray14 },
})
