import { COLORS } from '@/core/look/styles'
import type { TemplateNode } from '@/types/template'
import { getBackgroundImageData } from '@/utils/template/blockAccessors'
import { overWhite } from '@/utils/template/darkness'

/** Ground of a bar under which the page scrolls: the page's colour where its background covers everything. */
export function stickyColor(moduleName: string | undefined, element: TemplateNode[] | undefined) {
  const { useFullSceenMode, backgroundColor, opacity } =
    getBackgroundImageData(moduleName, element).backgroundImage?.style ?? {}
  return useFullSceenMode ? `rgb(${overWhite(backgroundColor, opacity)})` : COLORS.white
}
