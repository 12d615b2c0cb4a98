import type { FastifyInstance, FastifyReply } from 'fastify'
import type { Id } from '@/types/common'
import { settings } from '../../settings'
import { copyOfShop, shortUrlOf } from '../catalogue'
import { button, page, paragraph } from '../html'
import { HERE } from '../http/addresses'
import { notFound, Refusal } from '../http/refusals'
import { drawn } from '../pictures/drawings'
import { pictureOf, priceOf, productGrid } from '../productGrid'
import { newVisit } from '../visits'
import type { World } from '../world'
import { creatorPages } from './creatorPages'

const INSTAGRAM = 'Instagram'
const PAYPAL = 'PayPal'

/** The web pages that the app opens in its web views, or that its links lead to. */
export function pageService(server: FastifyInstance, world: World) {
  server.addHook('onRequest', async (_request, reply) => {
    reply.type('text/html')
  })
  server.setErrorHandler((error, _request, reply) => {
    if (!(error instanceof Refusal)) throw error
    return reply.code(error.status).type('text/html').send(page('KELPA', error.message))
  })

  shopPages(server, world)
  creatorPages(server, world)
  paypalPages(server, world)
  instagramPages(server)

  server.get<{ Querystring: { file?: string } }>('/documents/static/pdf/web/viewer.html', ({ query }) => {
    const name = query.file?.split('/').at(-1)?.replace('.pdf', '') ?? ''
    const title = name.replace(/^kelpa-/, '').replaceAll('-', ' ')
    return page('KELPA', title.charAt(0).toUpperCase() + title.slice(1), ...legalText.map(paragraph))
  })

  server.get<{ Params: { name: string } }>('/campaign/:name', ({ params }) =>
    page(
      'KELPA',
      params.name.replaceAll('-', ' ').replace(/^./, first => first.toUpperCase()),
      `<img alt="" src="${drawn('banner', { title: 'Share, sell, earn', subtitle: 'With KELPA', piece: 'tote', colour: 'rose' })}">`,
      paragraph('Pick what you love, share your own link, and earn on every order that follows from it.'),
    ),
  )
  server.get<{ Params: { kind: string } }>('/mail/:kind', ({ params }) =>
    page(
      'KELPA',
      params.kind === 'reset' ? 'Choose a new password' : 'Confirm your e-mail',
      paragraph('Open this link on the phone that has the app.'),
    ),
  )
}

function shopPages(server: FastifyInstance, world: World) {
  const products = () => Object.values(world.products).map(({ product }) => product)
  const toShop = (address: string | undefined, reply: FastifyReply) => {
    if (!address) throw notFound('This shop')
    return reply.redirect(copyOfShop(address).replace(HERE, ''))
  }

  for (const site of ['/retailers/p', '/share/p']) {
    server.get<{ Querystring: { originalUrl?: string } }>(site, ({ query }, reply) => toShop(query.originalUrl, reply))
  }

  server.get<{ Params: { code: string } }>('/go/:code', ({ params }, reply) => {
    const isMeant = (shortUrl: string) => shortUrl.endsWith(`/${params.code}`)
    let address: string | undefined
    for (const { links, visits } of Object.values(world.accounts)) {
      const link = links.find(({ url }) => isMeant(url))
      if (!link) continue
      link.clicks++
      visits.push(newVisit({ clicks: 1, shortLink: link.url }))
      address = link.address
    }
    const product = products().find(({ sku }) => isMeant(shortUrlOf(sku.canonicalUrl))) ?? products()[0]
    return toShop(address ?? product?.sku.canonicalUrl, reply)
  })

  server.get<{ Params: { domain: string; '*': string } }>('/retailers/shop/:domain/*', ({ params }) => {
    const retailer = Object.values(world.retailers).find(({ domain }) => domain === params.domain)
    if (!retailer) throw notFound('This shop')
    const range = products().filter(({ sku }) => sku.siteName === retailer.brandName)
    const shown = range.find(({ sku }) => params['*'] && sku.canonicalUrl.endsWith(params['*']))
    const name = retailer.brandName
    const home = copyOfShop(retailer.link)
    const menu = button('New in', home, false) + button('Sale', `${home}sale`, false)

    if (shown) {
      const others = range.filter(product => product !== shown).slice(0, 4)
      return page(
        name,
        shown.sku.title,
        pictureOf(shown),
        priceOf(shown),
        paragraph(shown.sku.description),
        button('Add to bag', '#'),
        productGrid(others),
        menu,
      )
    }
    const isSale = params['*'] === 'sale'
    const offered = isSale ? range.filter(({ sku }) => sku.price.discount > 0) : range
    const greeting = paragraph(offered.length ? '' : 'See what we can do for you.')
    return page(name, isSale ? 'Sale' : 'New in', greeting, productGrid(offered), menu)
  })
}

function paypalPages(server: FastifyInstance, world: World) {
  server.get<{ Querystring: { account?: Id } }>('/paypal/login', ({ query }) =>
    page(
      PAYPAL,
      'Connect with KELPA',
      paragraph('KELPA will pay your earnings into this account.'),
      button('Agree and connect', `/pages/paypal/agreed?account=${query.account}`),
      button('Cancel', '/pages/paypal/refused?error=The+connection+was+cancelled.', false),
    ),
  )
  server.get<{ Querystring: { account?: Id } }>('/paypal/agreed', ({ query }, reply) => {
    const account = world.accounts[query.account ?? '']
    if (!account) throw notFound('This account')
    account.user.withdrawalAccount = account.user.email
    return reply.redirect(`${settings.ORIGIN}/bio/?hashtag=personal`)
  })
  server.get('/paypal/refused', () => page(PAYPAL, 'Not connected'))
  server.get('/creator/bio/', () => page('KELPA', 'You are connected'))
}

function instagramPages(server: FastifyInstance) {
  // Instagram sends browsers back by way of a page that names the real target in its address.
  const forwardTo = (code: string) => {
    const target = encodeURIComponent(`${HERE}${settings.ORIGIN}/bio/redirect.html?code=${code}#_`)
    return `${HERE}${settings.INSTAGRAM_FORWARD_URL}?u=${target}`
  }

  server.get('/instagram/login', () =>
    page(
      INSTAGRAM,
      'Log in',
      paragraph('KELPA wants to see your profile and your posts.'),
      button('Continue', forwardTo('instagram-code')),
      button("Continue with somebody else's account", forwardTo('taken'), false),
    ),
  )
  server.get('/instagram/forward', () => page(INSTAGRAM, 'Taking you back to KELPA'))
  server.get('/creator/bio/redirect.html', () => page('KELPA', 'You are connected'))
}

const legalText = [
  'This is the text of the local services. The released app shows the documents that are in force.',
  '1. You decide what you recommend, and you say that you earn from it.',
  '2. Earnings are confirmed once an order can no longer be returned.',
  '3. You can close your account at any time; what you have earned is still paid out.',
]
