import type { TemplateNode } from '@/types/template'
import { set16ToRgb } from '@/utils/set16ToRgb'
import { getBackgroundImageData } from './blockAccessors'

/** Styles stand in a page as they came: a colour may be no text. */
const channelsOf = (colour: string | undefined) =>
  `${set16ToRgb(colour) ?? colour}`
    .match(/^rgb\((.+)\)/)?.[1]
    ?.split(',')
    .map(Number) ?? []

/** Whether the app's logo is drawn in white at the end of a page. */
export function needsWhiteLogo(moduleName: string | undefined, tree: TemplateNode[] | undefined) {
  const { backgroundColor, opacity, useFullSceenMode } =
    getBackgroundImageData(moduleName, tree).backgroundImage?.style ?? {}
  if (!useFullSceenMode) return false // there the page is white
  const [red = Number.NaN, green = 0, blue = 0] = channelsOf(backgroundColor)
  return !(red * 0.299 + green * 0.587 + blue * 0.114 >= 192) && Number(opacity || 0) > 0.5
}

/** The least contrast of small texts, and a little for rounding. */
const READABLE = 4.56

/** Red, green and blue of a colour as it looks over white. */
export function overWhite(colour: string | undefined, opacity = 1) {
  const [red = 255, green = 255, blue = 255] = channelsOf(colour)
  return [red, green, blue].map(channel => Math.round(opacity * channel + (1 - opacity) * 255))
}

/** The light that a colour over white gives back, from 0 to 1, as contrasts are reckoned. */
function light(colour: string | undefined, opacity: number) {
  const linear = overWhite(colour, opacity).map(channel => ((channel / 255 + 0.055) / 1.055) ** 2.4)
  const [red = 1, green = 1, blue = 1] = linear
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue
}

/** Black can be read on everything lighter, white on everything darker. */
const MIDDLE = 0.18

/** Whether black can't be read on a colour that lies over white. */
export const isDark = (colour: string | undefined, opacity = 1) => light(colour, opacity) < MIDDLE

/** The faintest grey that can still be read on a colour that lies over white. */
export function faintestGrey(colour: string | undefined, opacity = 1) {
  const ground = light(colour, opacity)
  const grey = ground < MIDDLE ? (ground + 0.05) * READABLE - 0.05 : (ground + 0.05) / READABLE - 0.05
  const level = Math.max(0, Math.round(255 * (1.055 * grey ** (1 / 2.4) - 0.055)))
  return `rgb(${level},${level},${level})`
}
