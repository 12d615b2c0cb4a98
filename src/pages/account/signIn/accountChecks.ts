import {
  ERROR_EMAIL,
  ERROR_PASS1,
  ERROR_PASS2,
  ERROR_USERNAME1,
  ERROR_USERNAME2,
  ERROR_USERNAME3,
  ERROR_USERNAME4,
} from '@/utils/accountTexts'

export interface ValidationResult {
  success: boolean
  /** What is wrong. */
  des?: string
}

const FINE: ValidationResult = { success: true }
const wrong = (des: string): ValidationResult => ({ success: false, des })

/** The general expression of RFC 5322, which finds an address anywhere in a text. */
const EMAIL =
  // biome-ignore lint/suspicious/noControlCharactersInRegex: the standard allows them in quoted names
  /(?:[a-z0-9!#$%&'*+/=?^_`{|}~-]+(?:\.[a-z0-9!#$%&'*+/=?^_`{|}~-]+)*|"(?:[\x01-\x08\x0b\x0c\x0e-\x1f\x21\x23-\x5b\x5d-\x7f]|\\[\x01-\x09\x0b\x0c\x0e-\x7f])*")@(?:(?:[a-z0-9](?:[a-z0-9-]*[a-z0-9])?\.)+[a-z0-9](?:[a-z0-9-]*[a-z0-9])?|\[(?:(?:25[0-5]|2[0-4][0-9]|[01]?[0-9][0-9]?)\.){3}(?:25[0-5]|2[0-4][0-9]|[01]?[0-9][0-9]?|[a-z0-9-]*[a-z0-9]:(?:[\x01-\x08\x0b\x0c\x0e-\x1f\x21-\x5a\x53-\x7f]|\\[\x01-\x09\x0b\x0c\x0e-\x7f])+)\])/

export const checkEmail = (text: string) => (EMAIL.test(text) ? FINE : wrong(ERROR_EMAIL))

/** Of a new password. */
export function checkPsw(text: string) {
  if (text.length < 8) return wrong(ERROR_PASS2)
  return /^(?=.*\d)(?=.*[a-z])[\da-z]+$/i.test(text) ? FINE : wrong(ERROR_PASS1)
}

export function checkUserName(text: string) {
  if (!text) return wrong(ERROR_USERNAME1)
  if (text.length < 5) return wrong(ERROR_USERNAME3)
  if (text.length > 64) return wrong(ERROR_USERNAME4)
  return /^[\da-z-]+$/i.test(text) ? FINE : wrong(ERROR_USERNAME2)
}
