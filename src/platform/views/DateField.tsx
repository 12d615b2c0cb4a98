import DateTimePicker from '@react-native-community/datetimepicker'
import type { DateFieldProps } from './DateField.types'

export function DateField({ date, onChange, ...choice }: DateFieldProps) {
  return (
    <DateTimePicker
      {...choice}
      value={date}
      display="inline"
      locale="en-US" // with AM and PM, as all texts of the app
      themeVariant="light"
      accentColor="black"
      onValueChange={(_, chosen) => onChange(chosen)}
    />
  )
}
