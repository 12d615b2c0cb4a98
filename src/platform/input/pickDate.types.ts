interface DateBounds {
  minimumDate?: Date
  maximumDate?: Date
}

export interface DateChoice extends DateBounds {
  mode: 'date' | 'time' | 'datetime'
  date: Date
}

/** The system's own dialogs for a date, and a time if one is wanted; answers nothing when they are closed. */
export type PickDate = (choice: DateChoice) => Promise<Date | undefined>
