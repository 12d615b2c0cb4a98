import type { FormFieldRef } from '@/types/FormField'

/** Puts a text under a field and shows that the field is wrong. */
export function markWrong(field: FormFieldRef | undefined, text: string) {
  field?.current?.setWrongStr(text)
  field?.current?.setWrongFlag(true)
}
