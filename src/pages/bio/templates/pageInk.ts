import { COLORS } from '@/core/look/styles'
import type { TemplateNode } from '@/types/template'
import { getBackgroundImageData } from '@/utils/template/blockAccessors'
import { faintestGrey, isDark } from '@/utils/template/darkness'

// What the app itself draws on a page has to be seen on any background: its lines, and hints, which stay faint.

type Ink = (moduleName: string | undefined, element: TemplateNode[] | undefined, part: 'profile' | 'shop') => string

const inkOn =
  (choose: (ground: string | undefined, opacity: number | undefined) => string): Ink =>
  (moduleName, element, part) => {
    const { backgroundColor, opacity, useFullSceenMode } =
      getBackgroundImageData(moduleName, element).backgroundImage?.style ?? {}
    return choose(part === 'profile' || useFullSceenMode ? backgroundColor : COLORS.white, opacity)
  }

export const lineInk = inkOn((ground, opacity) => (isDark(ground, opacity) ? COLORS.white : COLORS.black2))
export const hintInk = inkOn(faintestGrey)
