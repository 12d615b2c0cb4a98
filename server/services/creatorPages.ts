import type { FastifyInstance } from 'fastify'
import type { Id } from '@/types/common'
import type { SocialAccount, TemplateLink } from '@/types/template'
import { asStored, REDIRECT_STATUS, redirectStatus } from '@/utils/redirectStatus'
import { getInfoData, getLinkSwitch } from '@/utils/template/blockAccessors'
import { findByName } from '../accounts'
import { button, codeForm, page, paragraph } from '../html'
import { notFound } from '../http/refusals'
import { escapeText } from '../pictures/svg'
import { productGrid } from '../productGrid'
import { findPost, pinnedFirst, productsOf } from '../shop'
import { newVisit } from '../visits'
import type { Account, World } from '../world'
import { entriesOf } from './collections'

interface Named<More = object> {
  Params: { name: string } & More
}

/** What followers see of a creator. */
export function creatorPages(server: FastifyInstance, world: World) {
  const creator = ({ name }: Named['Params']) => {
    const account = findByName(world, name)
    if (!account) throw notFound('This page')
    return account
  }

  server.get<Named>('/share/:name', ({ params }, reply) => {
    const account = creator(params)
    const { redirect, feed } = account
    account.visits.push(newVisit({ impressions: 1 }))
    if (redirect && redirectStatus(redirect) === REDIRECT_STATUS.ASSERTING) return reply.redirect(redirect.redirectUrl)

    const shown = publishedPage(account)
    const { name, introduction = '', socials = [] } = shown?.data ?? {}
    const picture = getInfoData(shown?.parentId, shown?.block).avatar?.props.src
    const links = linksOf(account).map(({ title, url, ...link }, place) =>
      title && url && isNow(link.scheduleStartTime, link.scheduleEndTime)
        ? button(title, `/pages/share/${params.name}/link/${place}`, false)
        : '',
    )
    return page(
      'KELPA',
      name || params.name,
      picture ? `<img class="portrait" alt="" src="${escapeText(picture)}">` : '',
      paragraph(introduction),
      `<p class="socials">${socials.map(socialAccount).join('')}</p>`,
      ...links,
      productGrid(productsOf(pinnedFirst(feed)).slice(0, 60)),
    )
  })

  server.get<Named<{ place: string }> & { Querystring: { code?: string } }>(
    '/share/:name/link/:place',
    ({ params, query: { code } }, reply) => {
      const link = linksOf(creator(params))[Number(params.place)]
      if (!link) throw notFound('This link')
      if (isLocked(link) && code !== link.lockPassword) {
        return page('KELPA', link.title, paragraph(code ? 'That is not the code.' : 'This link is locked.'), codeForm)
      }
      return reply.redirect(link.leapUrl && isNow(link.leapStartTime, link.leapEndTime) ? link.leapUrl : link.url)
    },
  )

  server.get<Named<{ id: Id }>>('/share/:name/post/:id/:templateId', ({ params }) => {
    const { title, cover, products } = findPost(creator(params), params.id)
    return page('KELPA', title || 'My latest look', `<img alt="" src="${cover.url}">`, productGrid(products))
  })

  server.get<Named<{ id: Id }>>('/share/:name/collection/:id/:templateId', ({ params }) => {
    const account = creator(params)
    const collection = account.collections.find(({ id }) => id === params.id)
    if (!collection) throw notFound('This collection')
    const entries = entriesOf(account, collection)
    return page('KELPA', collection.name, paragraph(`${entries.length} finds`), productGrid(productsOf(entries)))
  })

  server.get<{ Params: { code: string } }>('/share/invite/:code', ({ params }) =>
    page('KELPA', 'Join KELPA', paragraph(`Sign up in the app and enter the code ${params.code}.`)),
  )
}

const publishedPage = ({ templates }: Account) => templates.find(({ status }) => status === 'Published')

function linksOf(account: Account) {
  const shown = publishedPage(account)
  return shown && getLinkSwitch(shown.parentId, shown.block) ? shown.data.links : []
}

const isLocked = ({ enablePassword, lockPassword }: Pick<TemplateLink, 'enablePassword' | 'lockPassword'>) =>
  enablePassword && lockPassword !== ''

/** Without a start it has always begun, and without an end it goes on. */
const isNow = (start: string | 0, end: string | 0) =>
  asStored(Date.now()) >= Number(start) && (!Number(end) || asStored(Date.now()) <= Number(end))

const socialAccount = ({ icon, value }: SocialAccount) => {
  const text = escapeText(icon === 'Social' ? value.replace(/^https?:\/\//, '') : `${icon} ${value}`)
  return /^https?:/.test(value) ? `<a href="${escapeText(value)}">${text}</a>` : `<span>${text}</span>`
}
