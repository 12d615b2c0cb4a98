/** A colour as people mix it: hue in degrees, saturation and value from 0 to 1. */
export interface Hsv {
  hue: number
  saturation: number
  value: number
}

const DIGITS = /^#([\da-f]{3}|[\da-f]{6})$/i

/** Of "#" with 3 or 6 digits; nothing for any other text. Grey has the hue 0. */
export function hexToHsv(hex: string | undefined): Hsv | undefined {
  const digits = DIGITS.exec(hex ?? '')?.[1]
  if (!digits) return undefined
  const pairs = digits.length === 3 ? digits.replace(/./g, '$&$&') : digits
  const [red = 0, green = 0, blue = 0] = (pairs.match(/../g) ?? []).map(pair => Number.parseInt(pair, 16))

  const most = Math.max(red, green, blue)
  const spread = most - Math.min(red, green, blue)
  return { hue: hueOf(red, green, blue, most, spread), saturation: most && spread / most, value: most / 255 }
}

function hueOf(red: number, green: number, blue: number, most: number, spread: number) {
  if (!spread) return 0
  if (most === red) return (60 * (green - blue)) / spread + (green < blue ? 360 : 0)
  return most === green ? 120 + (60 * (blue - red)) / spread : 240 + (60 * (red - green)) / spread
}

/** "#" and six upper-case digits. */
export function hsvToHex({ hue, saturation, value }: Hsv) {
  'worklet'
  let hex = '#'
  for (const shift of [5, 3, 1]) {
    const sector = (shift + hue / 60) % 6
    const light = value - value * saturation * Math.max(0, Math.min(sector, 4 - sector, 1))
    hex += Math.round(light * 255)
      .toString(16)
      .padStart(2, '0')
  }
  return hex.toUpperCase()
}
