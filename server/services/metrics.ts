import type { FastifyInstance } from 'fastify'
import type { Id, Seconds } from '@/types/common'
import type {
  LinkMetrics,
  MetricsAnswer,
  MetricsFigures,
  MetricsList,
  PostMetrics,
  ProductMetrics,
  RowFigures,
} from '@/types/metrics'
import { copyOfShop, UNKNOWN_PRODUCT } from '../catalogue'
import { numberedPage } from '../paging'
import { pictureOfProduct, postsOf } from '../shop'
import type { Account, Visit, World } from '../world'

interface MetricsQuery {
  /** The end is exclusive. */
  beginDate?: string
  endDate?: string
  /** "SocialAll", or platforms such as "SocialTikTok". */
  socialType?: string | string[]
}

interface ListQuery extends MetricsQuery {
  sort?: string
  page?: string
  pageSize?: string
  /** "0" stands for all posts. */
  postId?: Id
}

const DAY = 24 * 3600

/** How often a creator's posts, products and links were seen, followed and bought from. */
export function metricsService(server: FastifyInstance, world: World) {
  server.get<{ Querystring: MetricsQuery }>('/kelpa/v3/metrics/user/core', ({ account, query }): MetricsAnswer => {
    const inRange = visitsWithin(account, query)
    const chosen = chosenPlatforms(query)
    const visits = onPlatforms(inRange, chosen)
    const days = daysOf(query)
    const daily = (ofSeries: Visit[]) => {
      const sums = sumsBy(ofSeries, ({ day }) => day)
      return { daily: days.map(date => ({ date, ...(sums.get(date) ?? NOTHING) })) }
    }

    const series = () =>
      chosen.length
        ? Object.fromEntries(chosen.map(platform => [platform, daily(onPlatforms(visits, [platform]))]))
        : { Total: daily(visits) }

    return {
      total: { ...sumOf(visits), socialType: [...new Set(inRange.map(({ platform }) => `Social${platform}`))] },
      daily: inRange.length ? series() : {},
      newOrder: sumOf(visits.filter(({ day }) => day === days.at(-1))).orders,
    }
  })

  server.get<{ Querystring: ListQuery }>('/kelpa/v3/metrics/user/post', ({ account, query }) =>
    listBy<PostMetrics>('postId', account, query, id => {
      const post = postsOf(account).find(post => post.id === id)
      const publishDate = Math.floor(Date.parse(post?.metadata.createdTime ?? '') / 1000) || 0
      return { id, image: { originalUrl: post?.cover.url ?? '' }, publishDate }
    }),
  )

  server.get<{ Querystring: ListQuery }>('/kelpa/v3/metrics/user/product', ({ account, query }) =>
    listBy<ProductMetrics>('productId', account, query, productId => {
      const product = world.products[productId]?.product ?? UNKNOWN_PRODUCT
      const { brandName, siteName, canonicalUrl } = product.sku
      const image = pictureOfProduct(product)
      return { productId, image, brand: brandName, retailer: siteName, productUrl: copyOfShop(canonicalUrl) }
    }),
  )

  server.get<{ Querystring: ListQuery }>('/kelpa/v3/metrics/user/link', ({ account, query }) =>
    listBy<LinkMetrics>('shortLink', account, query, shortLink => ({ shortLink })),
  )
}

/** Asked by earlier versions of the app, which show nothing of it. */
export function olderMetricsService(server: FastifyInstance) {
  const paths = [
    '/kelpa/v2/metrics/top-posts',
    '/kelpa/v2/metrics/affiliate/link',
    '/kelpa/v2/metrics/user/core',
    '/kelpa/v1/blogger/info/default/audience',
  ]
  for (const path of paths) server.get(path, () => ({}))
}

function listBy<Row extends RowFigures>(
  key: 'postId' | 'productId' | 'shortLink',
  account: Account,
  query: ListQuery,
  describe: (id: string) => Omit<Row, keyof RowFigures>,
): MetricsList<Row> {
  const visits = onPlatforms(visitsWithin(account, query), chosenPlatforms(query)).filter(
    ({ postId }) => (query.postId ?? '0') === '0' || postId === query.postId,
  )
  const named = visits.filter(visit => visit[key])
  const rows = [...sumsBy(named, visit => visit[key])].map(([id, { impressions, clicks, orders, commissions }]) => ({
    id,
    figures: { impression: impressions, click: clicks, order: orders, commission: commissions },
  }))
  const shown = numberedPage(sorted(rows, query.sort), { page: query.page, count: query.pageSize })
  return {
    data: shown.map(({ id, figures }) => ({ ...describe(id), ...figures }) as Row),
    pagination: { total: rows.length },
    total: sumOf(visits),
  }
}

const visitsWithin = ({ visits }: Account, { beginDate, endDate }: MetricsQuery) =>
  visits.filter(({ day }) => day >= Number(beginDate ?? 0) && (endDate === undefined || day < Number(endDate)))

/** None means all of them. */
const chosenPlatforms = ({ socialType = [] }: MetricsQuery) =>
  [socialType].flat().flatMap(type => (type === 'SocialAll' ? [] : [type.replace('Social', '')]))

const onPlatforms = (visits: Visit[], platforms: string[]) =>
  platforms.length ? visits.filter(({ platform }) => platforms.includes(platform)) : visits

function daysOf({ beginDate = '0', endDate = '0' }: MetricsQuery): Seconds[] {
  const begin = Math.ceil(Number(beginDate) / DAY)
  const end = Math.ceil(Number(endDate) / DAY)
  return Array.from({ length: Math.max(end - begin, 0) }, (_, index) => (begin + index) * DAY)
}

const NOTHING: MetricsFigures = { impressions: 0, clicks: 0, orders: 0, commissions: 0 }

function sumsBy<Key>(visits: Visit[], keyOf: (visit: Visit) => Key) {
  const sums = new Map<Key, MetricsFigures>()
  for (const visit of visits) {
    const sum = sums.get(keyOf(visit)) ?? { ...NOTHING }
    sum.impressions += visit.impressions
    sum.clicks += visit.clicks
    sum.orders += visit.orders
    sum.commissions += visit.commissions
    sums.set(keyOf(visit), sum)
  }
  return sums
}

const sumOf = (visits: Visit[]) => sumsBy(visits, () => 'all').get('all') ?? NOTHING

/** "SortTypeClick" goes from high to low, "SortTypeClickAsc" from low to high. */
function sorted<Row extends { figures: RowFigures }>(rows: Row[], sort = 'SortTypeClick') {
  const [, name = 'Click', isAscending] = sort.match(/^SortType(Impression|Click|Order|Commission)(Asc)?$/) ?? []
  const field = name.toLowerCase() as keyof RowFigures
  const direction = isAscending ? 1 : -1
  return [...rows].sort((one, other) => direction * (one.figures[field] - other.figures[field]))
}
