/** The zeros of other scripts that keyboards write numbers in; their other nine digits follow each. */
const ZEROS = [...'٠۰०০੦૦୦௦౦೦൦๐໐༠၀០０']

/** Typed text with its digits as 0 to 9, whatever script the keyboard writes them in. */
export const latinDigits = (text: string) =>
  ZEROS.reduce((read, zero) => {
    const first = zero.charCodeAt(0)
    const digits = new RegExp(`[${zero}-${String.fromCharCode(first + 9)}]`, 'g')
    return read.replace(digits, digit => `${digit.charCodeAt(0) - first}`)
  }, text)
