import type { Id } from '@/types/common'
import type { BioTemplate, TemplateData, TemplateSaveRequest } from '@/types/template'
import { RequestError } from '@/utils/RequestError'
import { changeUnderlineVid } from './nodeIds'
import { combineTemplateAndData, getTemplateData } from './templateData'

/** A page as the service keeps it, with the tree that is drawn and edited. */
export function withWorkingTree(template: BioTemplate): BioTemplate {
  const tree = changeUnderlineVid(structuredClone(template.block ?? []))
  combineTemplateAndData(tree, template.data, template.parentId)
  return { ...template, templateOptions: tree }
}

type SavedFields = Pick<BioTemplate, 'parentId' | 'cover' | 'status' | 'templateOptions'> & {
  id: Id | null
  data?: TemplateData
}

/** What the service is sent to keep of an open page; the page itself stays as it is. */
export function saveRequest(template: SavedFields, status = template.status): TemplateSaveRequest {
  // A guess might take the page offline.
  if (!status) throw new RequestError('The page came without its status')
  const { id, parentId, cover } = template
  const block = structuredClone(template.templateOptions ?? [])
  return {
    parentTemplateId: parentId,
    moduleName: parentId,
    cover,
    block,
    data: { socials: [], links: [], ...template.data, ...getTemplateData(block, parentId) },
    status,
    id,
    isForUpdate: false,
  }
}
