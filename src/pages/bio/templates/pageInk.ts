import { COLORS } from '@/core/look/styles'
import type { TemplateNode } from '@/types/template'
import { getBackgroundImageData } from '@/utils/template/blockAccessors'
import { faintestGrey, isDark } from '@/utils/template/darkness'

/** What the app itself draws on a page has to be seen on any background: its lines, and hints, which stay faint. */
export function pageInk(moduleName: string | undefined, element: TemplateNode[] | undefined, part: 'profile' | 'shop') {
  const { backgroundColor, opacity, useFullSceenMode } =
    getBackgroundImageData(moduleName, element).backgroundImage?.style ?? {}
  const ground = part === 'profile' || useFullSceenMode ? backgroundColor : COLORS.white
  return {
    line: isDark(ground, opacity) ? COLORS.white : COLORS.black2,
    hint: faintestGrey(ground, opacity),
  }
}
