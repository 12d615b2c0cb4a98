import type { FastifyInstance, FastifyReply } from 'fastify'
import type { Id } from '@/types/common'
import type { Product } from '@/types/product'
import { settings } from '../../settings'
import { findByName } from '../accounts'
import { copyOfShop, shortUrlOf } from '../catalogue'
import { startOfDay } from '../days'
import { button, page, paragraph } from '../html'
import { HERE } from '../http/addresses'
import { notFound } from '../http/refusals'
import { drawn } from '../pictures/drawings'
import { escapeText } from '../pictures/svg'
import { pictureOfProduct, postsOf } from '../shop'
import { now, type Visit, type World } from '../world'

const INSTAGRAM = 'Instagram'
const PAYPAL = 'PayPal'

/** The web pages that the app opens in its web views, or that its links lead to. */
export function pageService(server: FastifyInstance, world: World) {
  server.addHook('onRequest', async (_request, reply) => {
    reply.type('text/html')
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
    const links = Object.values(world.accounts).flatMap(account => account.links)
    for (const link of links) if (link.url.endsWith(`/${params.code}`)) link.clicks++
    const meant = products().find(({ sku }) => shortUrlOf(sku.canonicalUrl).endsWith(`/${params.code}`))
    return toShop((meant ?? products()[0])?.sku.canonicalUrl, reply)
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
        grid(others),
        menu,
      )
    }
    const isSale = params['*'] === 'sale'
    const offered = isSale ? range.filter(({ sku }) => sku.price.discount > 0) : range
    const greeting = paragraph(offered.length ? '' : 'See what we can do for you.')
    return page(name, isSale ? 'Sale' : 'New in', greeting, grid(offered), menu)
  })
}

function creatorPages(server: FastifyInstance, world: World) {
  server.get<{ Params: { name: string } }>('/share/:name', ({ params }) => {
    const account = findByName(world, params.name)
    if (!account) throw notFound('This page')
    account.visits.push(pageVisit())
    const shown = account.templates.find(({ status }) => status === 'Published')
    const products = account.feed.flatMap(({ type, data }) => (type === 'Post' ? data.products : [data]))
    return page(
      'KELPA',
      shown?.data.name || params.name,
      paragraph(shown?.data.introduction ?? ''),
      grid(products.slice(0, 60)),
    )
  })

  server.get<{ Params: { id: Id; templateId: Id } }>('/share/post/:id/:templateId', ({ params }) => {
    const post = Object.values(world.accounts)
      .flatMap(postsOf)
      .find(({ id }) => id === params.id)
    if (!post) throw notFound('This post')
    const { title, cover, products } = post
    return page('KELPA', title || 'My latest look', `<img alt="" src="${cover.url}"><br>`, grid(products))
  })

  server.get<{ Params: { id: Id; templateId: Id } }>('/share/collection/:id/:templateId', ({ params }) => {
    const collection = Object.values(world.accounts)
      .flatMap(({ collections }) => collections)
      .find(({ id }) => id === params.id)
    if (!collection) throw notFound('This collection')
    return page('KELPA', collection.name, paragraph(`${collection.contents.length} finds`))
  })

  server.get<{ Params: { code: string } }>('/share/invite/:code', ({ params }) =>
    page('KELPA', 'Join KELPA', paragraph(`Sign up in the app and enter the code ${params.code}.`)),
  )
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

/** Somebody who came to the page itself, by nobody knows which post. */
const pageVisit = (): Visit => ({
  day: startOfDay(now()),
  platform: 'Others',
  postId: '',
  productId: '',
  shortLink: '',
  impressions: 1,
  clicks: 0,
  orders: 0,
  commissions: 0,
})

const pictureOf = (product: Product) =>
  `<img alt="${escapeText(product.sku.title)}" src="${pictureOfProduct(product)}">`

const priceOf = ({ sku: { price } }: Product) => `<p class="price">${price.symbol}${(price.price / 100).toFixed(2)}</p>`

function grid(products: Product[]) {
  const cards = products.map(
    product =>
      `<a href="${copyOfShop(product.sku.canonicalUrl)}">${pictureOf(product)}${escapeText(product.sku.title)}${priceOf(product)}</a>`,
  )
  return `<div class="grid">${cards.join('')}</div>`
}

const legalText = [
  'This is the text of the local services. The released app shows the documents that are in force.',
  '1. You decide what you recommend, and you say that you earn from it.',
  '2. Earnings are confirmed once an order can no longer be returned.',
  '3. You can close your account at any time; what you have earned is still paid out.',
]
