import dayjs from 'dayjs'
import type { DateFieldProps } from './DateField.types'

const KINDS = {
  date: { form: 'YYYY-MM-DD', type: 'date', label: 'Date' },
  time: { form: 'HH:mm', type: 'time', label: 'Time' },
  datetime: { form: 'YYYY-MM-DDTHH:mm', type: 'datetime-local', label: 'Date and time' },
}

export function DateField({ mode, date, minimumDate, maximumDate, onChange }: DateFieldProps) {
  const { form, type, label } = KINDS[mode]
  const text = (moment?: Date) => moment && dayjs(moment).format(form)

  function change(typed: string) {
    const chosen = dayjs(mode === 'time' ? `${dayjs(date).format(KINDS.date.form)}T${typed}` : typed)
    if (!chosen.isValid()) return // half typed
    // a day alone keeps the time of day, as the phones' own fields do
    onChange((mode === 'date' ? chosen.hour(date.getHours()).minute(date.getMinutes()) : chosen).toDate())
  }

  return (
    <input
      aria-label={label}
      type={type}
      defaultValue={text(date)}
      min={text(minimumDate)}
      max={text(maximumDate)}
      onChange={event => change(event.target.value)}
      style={{ width: '100%', boxSizing: 'border-box', padding: 12, font: '17px Inter, sans-serif' }}
    />
  )
}
