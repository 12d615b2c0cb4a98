import dayjs from 'dayjs'
import Calendar from 'lucide-react-native/icons/calendar'
import ChevronDown from 'lucide-react-native/icons/chevron-down'
import { useState } from 'react'
import { StyleSheet, Text } from 'react-native'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { Flex } from '@/components/Flex'
import { Vector } from '@/components/pictures/Vector'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { DatePickerModal } from './DatePickerModal'

interface DateRangeProps {
  start: Date
  end: Date
  earliest: Date
  latest: () => Date
  onPress?: () => void
  onChange: (start: Date, end: Date) => void
}

/** From which day to which day something reaches. */
export function DateRange({ start, end, earliest, latest, onPress, onChange }: DateRangeProps) {
  const [picked, setPicked] = useState<{ which: 'start' | 'end'; minimumDate: Date; maximumDate: Date }>()
  const chosen = picked?.which === 'end' ? end : start

  const open = (which: 'start' | 'end') => {
    onPress?.()
    const [minimumDate, maximumDate] = which === 'start' ? [earliest, end] : [start, latest()]
    if (minimumDate <= maximumDate) setPicked({ which, minimumDate, maximumDate })
  }
  const confirm = (date: Date) => {
    setPicked(undefined)
    if (picked?.which === 'start') onChange(date, end)
    else onChange(start, date)
  }

  return (
    <Flex style={styles.range}>
      <Vector icon={Calendar} size={pt(32)} color={COLORS.black2} />
      <Day name="Start date" date={start} onPress={() => open('start')} />
      <Text style={[styles.text, styles.dash]}>-</Text>
      <Day name="End date" date={end} onPress={() => open('end')} />
      <DatePickerModal
        mode="date"
        date={chosen.getTime() ? chosen : new Date()}
        {...picked}
        isVisible={picked !== undefined}
        onConfirm={confirm}
        onCancel={() => setPicked(undefined)}
      />
    </Flex>
  )
}

function Day({ name, date, onPress }: { name: string; date: Date; onPress: () => void }) {
  const text = dayjs(date).format('MMM D, YYYY')
  return (
    <DefaultButton accessibilityLabel={`${name}: ${text}`} hitSlop={{ top: 12, bottom: 12 }} onPress={onPress}>
      <Flex style={styles.day}>
        <Text style={styles.text}>{text}</Text>
        <Vector icon={ChevronDown} size={pt(24)} color={COLORS.black2} />
      </Flex>
    </DefaultButton>
  )
}

const styles = StyleSheet.create({
  range: { gap: pt(14) },
  day: { gap: pt(4) },
  // the arrow before it has some room of its own
  dash: { marginLeft: pt(-6) },
  text: { ...FONTS.SFProText400, fontSize: pt(24), lineHeight: pt(36), color: COLORS.black2 },
})
