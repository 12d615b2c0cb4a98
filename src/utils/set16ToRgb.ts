/** A template's colour as the app draws it; undefined when it is not "#" with three or six hex digits. */
export function set16ToRgb(hex: string | undefined, alpha?: number | string) {
  if (!hex || !/^#([0-9a-f]{3}|[0-9a-f]{6})$/i.test(hex)) return undefined
  const digits = hex.length === 4 ? hex.replace(/[0-9a-f]/gi, '$&$&') : hex
  const channels = [1, 3, 5].map(start => Number.parseInt(digits.slice(start, start + 2), 16)).join(',')
  return alpha === undefined ? `rgb(${channels})` : `rgba(${channels},${alpha || 0})`
}
