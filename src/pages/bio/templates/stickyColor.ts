import { COLORS } from '@/core/look/styles'
import type { TemplateNode } from '@/types/template'
import { set16ToRgb } from '@/utils/set16ToRgb'
import { getBackgroundImageData } from '@/utils/template/blockAccessors'

/** Ground of a bar under which the page scrolls: the page's colour where its background covers everything. */
export function stickyColor(moduleName: string | undefined, element: TemplateNode[] | undefined) {
  const { useFullSceenMode, backgroundColor } = getBackgroundImageData(moduleName, element).backgroundImage?.style ?? {}
  return useFullSceenMode ? set16ToRgb(backgroundColor) : COLORS.white
}
