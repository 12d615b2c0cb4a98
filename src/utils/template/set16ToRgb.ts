/** A page's colour, "#" and 3 or 6 hex digits, as the device draws it; of any other text there is no colour. */
export function set16ToRgb(hex: string | undefined, alpha?: number | string | null) {
  const digits = /^#([0-9a-f]{3}|[0-9a-f]{6})$/i.exec(hex ?? '')?.[1]
  if (!digits) return undefined
  const pairs = digits.length === 3 ? [...digits].map(digit => digit + digit) : (digits.match(/../g) ?? [])
  const channels = pairs.map(pair => Number.parseInt(pair, 16)).join(',')
  if (alpha === undefined || alpha === null || Number.isNaN(alpha)) return `rgb(${channels})`
  return `rgba(${channels},${Number(alpha) === 0 ? 0 : alpha})`
}
