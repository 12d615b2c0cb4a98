import dayjs from 'dayjs'
import type { DateFieldProps } from './DateField.types'

const FORMS = { date: 'YYYY-MM-DD', datetime: 'YYYY-MM-DDTHH:mm' }

export function DateField({ mode, date, minimumDate, maximumDate, onChange }: DateFieldProps) {
  const text = (moment?: Date) => moment && dayjs(moment).format(FORMS[mode])

  function change(typed: string) {
    const chosen = dayjs(typed)
    if (!chosen.isValid()) return // half typed
    // a day alone keeps the time of day, as the phones' own fields do
    onChange((mode === 'date' ? chosen.hour(date.getHours()).minute(date.getMinutes()) : chosen).toDate())
  }

  return (
    <input
      aria-label={mode === 'date' ? 'Date' : 'Date and time'}
      type={mode === 'date' ? 'date' : 'datetime-local'}
      defaultValue={text(date)}
      min={text(minimumDate)}
      max={text(maximumDate)}
      onChange={event => change(event.target.value)}
      style={{ width: '100%', boxSizing: 'border-box', padding: 12, font: '17px Inter, sans-serif' }}
    />
  )
}
