const ALL = 'SocialAll'

/** The chosen platforms after a tap on one of them. Something always stays chosen. */
export function afterTap(code: string, chosen: string[], platforms: string[]) {
  const isOnlyChoice = chosen.length === 1 && chosen[0] === code
  if (isOnlyChoice && (code === ALL || platforms.length === 1)) return chosen
  if (isOnlyChoice || code === ALL) return [ALL]
  const others = chosen.filter(name => name !== ALL && name !== code)
  return chosen.includes(code) ? others : [...others, code]
}
