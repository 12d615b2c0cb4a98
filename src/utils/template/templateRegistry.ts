import type { TemplateDescriptor, TemplateNode } from '@/types/template'
import { getBackgroundImageData } from './blockAccessors'
import { defaultLayout } from './defaultLayouts'
import { makeVid } from './nodeIds'

/** Every built-in template by its key; the ones of the web editor ("H5") are never offered here. */
export function builtInTemplates(): Record<string, TemplateDescriptor> {
  return {
    Module3: descriptor('module3', 2, defaultLayout('module3')),
    Module3H5: descriptor('module3H5', 2, webLayout3()),
    Module6: descriptor('module6', 3, defaultLayout('module6')),
    Module6H5: descriptor('module6H5', 2),
    Module7: descriptor('module7', 1, defaultLayout('module7')),
    Module7H5: descriptor('module7H5', 2),
  }
}

/** The built-in templates that creators can start from, in the order in which they are offered. */
export const pickAllTemplateListWithoutH5 = (registry: Record<string, TemplateDescriptor>) =>
  Object.values(registry)
    .filter(({ moduleName }) => !moduleName.endsWith('H5'))
    .sort((one, other) => (one.order ?? 0) - (other.order ?? 0))
    .map(template => structuredClone(template))

const descriptor = (moduleName: string, order: number, layout: TemplateNode[] | Record<string, never> = {}) => ({
  moduleName,
  order,
  defaultLayoutOptions: makeVid(layout),
})

function webLayout3() {
  const layout = defaultLayout('module3')
  delete getBackgroundImageData('module3', layout).backgroundImage?.style?.useFullSceenMode
  return layout
}
