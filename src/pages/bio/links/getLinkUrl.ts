/** What the creator typed may be complete, also a link that holds another one. */
const SCHEMES = ['https://', 'http://', 'ftp://', 'file://', 'mailto://', 'tel://', 'sms://']

/** Visitors' browsers would run it, whatever else stands in it. */
const isScript = (typed: string) => /^[^a-z]*(javascript|data|vbscript):/i.test(typed.replace(/\s/g, ''))

/** Behind a "/" stands the name of an account. */
const isMail = (typed: string) => /^[^/]*@/.test(typed)

/** An address as it is stored; empty when nothing was typed. */
export function getLinkUrl(typed: string) {
  if (['', 'https://'].includes(typed.trim())) return ''
  const isComplete = (isMail(typed) || SCHEMES.some(scheme => typed.includes(scheme))) && !isScript(typed)
  return isComplete ? typed : `https://${typed}`
}
