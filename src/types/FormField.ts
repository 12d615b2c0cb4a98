/** The handle through which an answer from the server marks a field of a form. */
export interface FormField {
  /** Shows or clears the field's error state. */
  setWrongFlag: (flag: boolean) => void
  /** The text under the field. */
  setWrongStr: (text: string) => void
}

export interface FormFieldRef {
  current: FormField | null
}
