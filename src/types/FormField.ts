/** The handle through which an answer from the server marks a field of a form. */
export interface FormField {
  /** Shows that the field is wrong, and why, until its text changes. */
  markWrong: (text: string) => void
}

export interface FormFieldRef {
  current: FormField | null
}
