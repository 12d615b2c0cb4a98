import type { FastifyInstance } from 'fastify'
import type { Id } from '@/types/common'
import type { BioTemplate, TemplateSaveRequest } from '@/types/template'
import { getBackgroundImageData, getInfoData } from '@/utils/template/blockAccessors'
import { notFound, Refusal } from '../http/refusals'
import { newId } from '../newId'
import { drawn } from '../pictures/drawings'
import { pictureOfEntry } from '../shop'
import type { Account } from '../world'

const MOST_TEMPLATES = 12

/** A creator's pages. Their trees and texts are kept exactly as they were sent. */
export function templateService(server: FastifyInstance) {
  server.get('/kelpa/v2/bio/templates', ({ account }) => ({
    data: publishedFirst(account.templates).map(template => ({
      ...template,
      covers: { h5: pictureOf(account, template) },
    })),
  }))

  server.get<{ Params: { id: Id } }>('/kelpa/v2/bio/templates/:id', ({ account, params }) => {
    const template =
      params.id === '0' ? publishedFirst(account.templates)[0] : account.templates.find(({ id }) => id === params.id)
    if (!template) throw notFound('This page')
    return { data: template }
  })

  server.post<{ Body: TemplateSaveRequest }>('/kelpa/v2/bio/templates', ({ account, body }) => ({
    data: saveTemplate(account, body),
  }))

  server.delete<{ Params: { id: Id } }>('/kelpa/v2/bio/templates/:id', ({ account, params }) => {
    if (!account.templates.some(({ id }) => id === params.id)) throw notFound('This page')
    account.templates = account.templates.filter(({ id }) => id !== params.id)
    return {}
  })
}

export function saveTemplate(account: Account, request: TemplateSaveRequest): BioTemplate {
  const old = account.templates.find(({ id }) => id === request.id)
  if (request.id && !old) throw notFound('This page')
  if (!old && account.templates.length >= MOST_TEMPLATES) throw new Refusal(3, 'Maximum 12 templates allowed')

  const { parentTemplateId, cover, status, block, data } = request
  const template: BioTemplate = {
    id: old?.id ?? newId('page'),
    userId: account.user.id,
    bioId: `bio-${account.user.id}`,
    parentId: parentTemplateId,
    cover,
    status,
    block,
    data,
    metadata: { updatedTime: new Date().toISOString() },
    covers: { h5: '' },
  }
  const others = account.templates.filter(other => other !== old)
  // Visitors see one page only.
  if (status === 'Published') for (const other of others) other.status = 'Draft'
  account.templates = [template, ...others]
  return template
}

/** Pages are kept changed last first. */
export const publishedFirst = (templates: BioTemplate[]) => [
  ...templates.filter(({ status }) => status === 'Published'),
  ...templates.filter(({ status }) => status !== 'Published'),
]

function pictureOf(account: Account, { parentId, block, data }: BioTemplate) {
  const { avatar, headerImage } = getInfoData(parentId, block)
  const { backgroundImage } = getBackgroundImageData(parentId, block)
  return drawn('page', {
    style: parentId,
    name: data.name ?? '',
    introduction: data.label || data.introduction || '',
    avatar: avatar?.props.src ?? '',
    cover: headerImage?.props.src ?? '',
    background: {
      colour: backgroundImage?.style?.backgroundColor || '#ffffff',
      opacity: backgroundImage?.style?.opacity ?? 1,
    },
    links: data.links.map(({ title }) => title),
    pictures: account.feed.slice(0, 2).map(pictureOfEntry),
  })
}
