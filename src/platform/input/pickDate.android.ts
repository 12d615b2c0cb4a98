import { DateTimePickerAndroid } from '@react-native-community/datetimepicker'
import type { DateChoice, PickDate } from './pickDate.types'

const BUTTON = { textColor: 'black' }

const ask = (mode: 'date' | 'time', { date, minimumDate, maximumDate }: Omit<DateChoice, 'mode'>) =>
  new Promise<Date | undefined>(resolve =>
    DateTimePickerAndroid.open({
      mode,
      is24Hour: false, // as all texts of the app
      value: date,
      ...(mode === 'date' && { minimumDate, maximumDate }),
      positiveButton: { ...BUTTON, label: 'OK' },
      negativeButton: BUTTON,
      onValueChange: (_, chosen) => resolve(chosen),
      onDismiss: () => resolve(undefined),
    }),
  )

/** The system asks for the day first, then for the time. */
export const pickDate: PickDate | undefined = async ({ mode, ...choice }) => {
  const day = mode === 'time' ? choice.date : await ask('date', choice)
  return day && mode !== 'date' ? ask('time', { ...choice, date: day }) : day
}
