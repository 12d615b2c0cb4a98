import type { FastifyInstance } from 'fastify'
import type { Id } from '@/types/common'
import type { ShareCard } from '@/types/share'
import { getInfoData } from '@/utils/template/blockAccessors'
import { notFound } from '../http/refusals'
import { SHARE_CARD } from '../pictures/cards'
import { drawn } from '../pictures/drawings'
import { findPost, pictureOfEntry, pictureOfProduct, postsOf } from '../shop'
import type { Account, World } from '../world'
import { entriesOf } from './collections'
import { publishedFirst } from './templates'

interface CardQuery {
  /** The page that is open; 0 for none. */
  templateId?: Id
  /** "true" for the card that is saved or handed on, not only shown. */
  fixed?: string
}

/** Where a page's visitors are sent, and the cards that show it elsewhere. */
export function bioService(server: FastifyInstance, world: World) {
  server.get('/kelpa/v2/bio/bioredirect/data', ({ account }) => account.redirect ?? {})

  server.post<{ Body: NonNullable<Account['redirect']> }>('/kelpa/v2/bio/bioredirect', ({ account, body }) => {
    const { redirectUrl, startTime, endTime, timezone } = body
    if (Number(endTime) && Number(endTime) <= Number(startTime)) {
      return { err: { status: 'INVALID', message: 'The end has to be later than the start.' } }
    }
    account.redirect = { redirectUrl, startTime, endTime, timezone }
    return { err: { status: 'OK', message: '' } }
  })

  server.get<{ Querystring: CardQuery }>('/kelpa/v2/bio/card/bio', ({ account, query }) => {
    const page = pageFor(account, query)
    return cardOf(account, query, {
      title: page?.data.shopTitle || 'My page',
      subtitle: page?.data.label || page?.data.introduction || '',
      pictures: postsOf(account).map(({ cover }) => cover.url),
    })
  })

  server.get<{ Querystring: CardQuery & { postId: Id } }>('/kelpa/v2/bio/card/post', ({ account, query }) => {
    const { cover, products, title } = findPost(account, query.postId)
    return cardOf(account, query, {
      title: title || 'My latest look',
      subtitle: products.map(({ sku }) => sku.title).join(', '),
      pictures: [cover.url, ...products.map(pictureOfProduct)],
    })
  })

  server.get<{ Querystring: CardQuery & { collectionId: Id } }>(
    '/kelpa/v2/bio/card/collection',
    ({ account, query }) => {
      const collection = account.collections.find(({ id }) => id === query.collectionId)
      if (!collection) throw notFound('This collection')
      const entries = entriesOf(account, collection)
      return cardOf(account, query, {
        title: collection.name,
        subtitle: `${entries.length} finds`,
        pictures: entries.map(pictureOfEntry),
      })
    },
  )

  server.get<{ Querystring: CardQuery & { productId: Id } }>('/kelpa/v2/bio/card/product', ({ account, query }) => {
    const product = world.products[query.productId]?.product
    if (!product) throw notFound('This product')
    const { sku } = product
    return cardOf(account, query, {
      title: sku.title,
      subtitle: `${sku.brandName} · ${sku.price.symbol}${sku.price.price / 100}`,
      pictures: [pictureOfProduct(product)],
      isProduct: true,
    })
  })
}

interface CardContent {
  title: string
  subtitle: string
  pictures: string[]
  isProduct?: boolean
}

const pageFor = ({ templates }: Account, { templateId }: CardQuery) =>
  templates.find(({ id }) => id === templateId) ?? publishedFirst(templates)[0]

function cardOf(account: Account, query: CardQuery, content: CardContent): ShareCard {
  const { alias, name, firstName } = account.user
  const page = pageFor(account, query)
  const avatar = getInfoData(page?.parentId, page?.block).avatar?.props.src ?? ''
  const pictures = content.pictures.slice(0, 4)
  const url = drawn('card', {
    ...content,
    pictures,
    owner: firstName || alias || name,
    avatar,
    isFinal: query.fixed === 'true',
  })
  return { ...SHARE_CARD, subWidth: 0, subHeight: 0, url }
}
