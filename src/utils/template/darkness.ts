import type { TemplateNode } from '@/types/template'
import { set16ToRgb } from '../set16ToRgb'
import { getBackgroundImageData } from './blockAccessors'

/** From 0 for black to 255 for white; NaN where a text is no colour. */
function luminance(colour = '') {
  const channels = (set16ToRgb(colour) ?? colour)
    .match(/^rgb\((.+)\)/)?.[1]
    ?.split(',')
    .map(Number)
  const [red = Number.NaN, green = Number.NaN, blue = Number.NaN] = channels ?? []
  return red * 0.299 + green * 0.587 + blue * 0.114
}

/** Whether black can't be read on a colour that lies over white. */
export const isDark = (colour: string | undefined, opacity = 1) =>
  luminance(colour) * opacity + 255 * (1 - opacity) < 110

/** Whether the app's logo is drawn in white at the end of a page. */
export function needsWhiteLogo(moduleName: string | undefined, tree: TemplateNode[] | undefined) {
  const { backgroundColor, opacity } = getBackgroundImageData(moduleName, tree).backgroundImage?.style ?? {}
  return !(luminance(backgroundColor) >= 192) && Number(opacity || 0) > 0.5
}
