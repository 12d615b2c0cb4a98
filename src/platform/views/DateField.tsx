import DateTimePicker from '@react-native-community/datetimepicker'
import { useWindowDimensions } from 'react-native'
import type { DateFieldProps } from './DateField.types'

export function DateField({ date, onChange, ...choice }: DateFieldProps) {
  const { width } = useWindowDimensions()
  // With a time below the calendar it asks for too little room: it takes 392 points, and more on a wide screen.
  const minHeight = choice.mode === 'datetime' ? Math.max(392, width * 1.05) : undefined
  return (
    <DateTimePicker
      {...choice}
      value={date}
      display="inline"
      locale="en-US" // with AM and PM, as all texts of the app
      themeVariant="light"
      accentColor="black"
      style={{ minWidth: '100%', minHeight }}
      onValueChange={(_, chosen) => onChange(chosen)}
    />
  )
}
