import dayjs from 'dayjs'
import CalendarDays from 'lucide-react-native/icons/calendar-days'
import { useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { DatePickerModal } from '@/components/fields/DatePickerModal'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { IconRow } from '@/pages/bio/editing/IconRow'
import type { Side, TimeChoice } from './timeBounds'

const HINTS = { start: 'Start time', end: 'End time' }

interface TimeSpanProps {
  /** 0 is not set. */
  start: number
  end: number
  choiceOf: (side: Side) => TimeChoice
  onPress: () => void
  onPick: (side: Side, time: number) => void
  isStartLocked?: boolean
  /** Frames what is not set in red. */
  isIncomplete?: boolean
}

/** Two times on the device's clock, and the picker for them. */
export function TimeSpan({ choiceOf, onPress, onPick, isStartLocked, isIncomplete, ...times }: TimeSpanProps) {
  const [side, setSide] = useState<Side>('start')
  const [choice, setChoice] = useState<TimeChoice>()
  const [isPicking, setIsPicking] = useState(false)

  const button = (of: Side) => {
    const isLocked = of === 'start' && isStartLocked
    const text = times[of] ? dayjs(times[of]).format('MMM D, YYYY h:mm A') : HINTS[of]
    return (
      <DefaultButton
        accessibilityLabel={times[of] ? `${HINTS[of]}: ${text}` : undefined}
        disabled={isLocked}
        onPress={() => {
          onPress()
          setSide(of)
          setChoice(choiceOf(of))
          setIsPicking(true)
        }}
        style={[styles.time, isIncomplete && !times[of] && styles.missing]}
      >
        <Text numberOfLines={1} style={[styles.text, (!times[of] || isLocked) && styles.faint]}>
          {text}
        </Text>
      </DefaultButton>
    )
  }

  return (
    <IconRow source={CalendarDays}>
      <View style={styles.row}>
        {button('start')}
        <Text style={styles.text}>-</Text>
        {button('end')}
      </View>
      {choice && (
        <DatePickerModal
          key={side} // the one for the other time may still be fading out
          {...choice}
          mode="datetime"
          isVisible={isPicking}
          onCancel={() => setIsPicking(false)}
          onConfirm={date => {
            setIsPicking(false)
            onPick(side, date.getTime())
          }}
        />
      )}
    </IconRow>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  time: {
    width: pt(304),
    height: pt(74),
    justifyContent: 'center',
    paddingHorizontal: pt(8),
    borderRadius: pt(8),
    backgroundColor: COLORS.gary2,
  },
  missing: { borderWidth: 1, borderColor: COLORS.red },
  text: { ...FONTS.SFProText400, fontSize: pt(24), textAlign: 'center', color: COLORS.weightBlack },
  faint: { color: COLORS.gray14 },
})
