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
  const [range, setRange] = useState(() => ({ start: earliest, end: new Date() }))
  return (
    <DateRange
      {...range}
      earliest={earliest}
      latest={() => new Date()}
      onPress={onPress}
      onChange={(start, end) => {
        setRange({ start, end })
        onChange(dayjs(start).startOf('day').valueOf(), dayjs(end).endOf('day').valueOf())
      }}
    />
  )
}
