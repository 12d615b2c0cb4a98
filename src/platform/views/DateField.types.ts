import type { DateChoice } from '@/platform/input/pickDate.types'

/** The platform's own control for a date. */
export type DateFieldProps = DateChoice & { onChange: (date: Date) => void }
