import dayjs from 'dayjs'
import { useState } from 'react'
import { DateRange } from '@/components/fields/DateRange'
import { useAppSelector } from '@/store/rootStore'
import { signUpTime } from '@/store/userInfo'

interface ListDatesProps {
  /** Gets whole days, in milliseconds. */
  onChange: (startUtc: number, endUtc: number) => void
  onPress?: () => void
}

/** The days of a list: at first from the sign-up to today. */
export function ListDates({ onChange, onPress }: ListDatesProps) {
  const earliest = new Date(useAppSelector(signUpTime))
  const [start, setStart] = useState(earliest)
  const [chosenEnd, setEnd] = useState<Date>()
  const end = chosenEnd ?? new Date()
  return (
    <DateRange
      start={start}
      end={end}
      earliest={earliest}
      latest={() => new Date()}
      onPress={onPress}
      onChange={(newStart, newEnd) => {
        const lastDay = newEnd === end ? chosenEnd : newEnd // "today" moves on while the list stays open
        setStart(newStart)
        setEnd(lastDay)
        onChange(dayjs(newStart).startOf('day').valueOf(), dayjs(lastDay).endOf('day').valueOf())
      }}
    />
  )
}
