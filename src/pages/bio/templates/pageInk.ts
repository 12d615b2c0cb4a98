import { COLORS } from '@/core/styles'
import type { TemplateNode } from '@/types/template'
import { getBackgroundImageData } from '@/utils/template/blockAccessors'
import { isDark } from '@/utils/template/darkness'

/** Colour of the lines that a page has of its own: white where its background is dark. */
export function pageInk(moduleName: string | undefined, element: TemplateNode[] | undefined, part: 'profile' | 'shop') {
  const { backgroundColor, opacity, useFullSceenMode } =
    getBackgroundImageData(moduleName, element).backgroundImage?.style ?? {}
  const isOnBackground = part === 'profile' || useFullSceenMode
  return isOnBackground && isDark(backgroundColor, opacity) ? COLORS.white : COLORS.black2
}
