import { hexToHsv } from '@/utils/hsv'

export type ColorMode = 'hex' | 'rgb' | 'hsl'

/** A colour given as "#" with its digits, in the words of the mode. */
export function colorText(hex: string, mode: ColorMode) {
  if (mode === 'hex') return hex.toUpperCase()
  const { hue, saturation, value } = hexToHsv(hex) ?? { hue: 0, saturation: 0, value: 0 }
  if (mode === 'hsl') {
    const lightness = value * (1 - saturation / 2)
    const spread = value * saturation
    const vividness = spread && spread / (1 - Math.abs(2 * lightness - 1))
    return `hsl(${Math.round(hue) % 360},${percent(vividness)},${percent(lightness)})`
  }
  const pairs = hex.length === 4 ? hex.slice(1).replace(/./g, '$&$&') : hex.slice(1)
  return `rgb(${(pairs.match(/../g) ?? []).map(pair => Number.parseInt(pair, 16))})`
}

const percent = (part: number) => `${Number((part * 100).toFixed(1))}%`
