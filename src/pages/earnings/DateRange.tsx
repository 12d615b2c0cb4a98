import dayjs from 'dayjs'
import Calendar from 'lucide-react-native/icons/calendar'
import ChevronDown from 'lucide-react-native/icons/chevron-down'
import { useState } from 'react'
import { StyleSheet, Text } from 'react-native'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { Flex } from '@/components/Flex'
import { DatePickerModal } from '@/components/fields/DatePickerModal'
import { Vector } from '@/components/pictures/Vector'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { useAppSelector } from '@/store/rootStore'
import { signUpTime } from './signUpTime'

interface DateRangeProps {
  /** Gets whole days, in milliseconds. */
  onChange: (startUtc: number, endUtc: number) => void
  onPress?: () => void
}

/** From which day to which day a list reaches: at first from the sign-up to today. */
export function DateRange({ onChange, onPress }: DateRangeProps) {
  const signUp = useAppSelector(signUpTime)
  const [range, setRange] = useState(() => ({ start: new Date(signUp), end: new Date() }))
  const [picked, setPicked] = useState<'start' | 'end'>()

  const open = (which: 'start' | 'end') => {
    onPress?.()
    setPicked(which)
  }
  const confirm = (date: Date) => {
    const { start, end } = picked === 'start' ? { ...range, start: date } : { ...range, end: date }
    setPicked(undefined)
    setRange({ start, end })
    onChange(dayjs(start).startOf('day').valueOf(), dayjs(end).endOf('day').valueOf())
  }
  const bounds =
    picked === 'start'
      ? { minimumDate: new Date(signUp), maximumDate: range.end }
      : { minimumDate: range.start, maximumDate: new Date() }

  return (
    <Flex style={styles.range}>
      <Vector icon={Calendar} size={pt(32)} color={COLORS.black2} />
      <Day name="Start date" date={range.start} onPress={() => open('start')} />
      <Text style={styles.text}>-</Text>
      <Day name="End date" date={range.end} onPress={() => open('end')} />
      <DatePickerModal
        isVisible={picked !== undefined}
        mode="date"
        date={(picked && range[picked].getTime() && range[picked]) || new Date()}
        {...bounds}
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
      <Flex>
        <Text style={styles.text}>{text}</Text>
        <Vector icon={ChevronDown} size={pt(24)} color={COLORS.black2} />
      </Flex>
    </DefaultButton>
  )
}

const styles = StyleSheet.create({
  range: { gap: pt(10) },
  text: { ...FONTS.SFProText400, fontSize: pt(26), lineHeight: pt(36), color: COLORS.black2 },
})
