/*
 * Gives one account its transactions and a year of visits, and adds those visits to the counts of
 * its posts. The order matters: visitsOf reads the transactions to book orders and commissions
 * onto visits, so they have to be set first. The world's products and the account's feed must be
 * filled before that, as names and ids are taken from them. Ages are counted in hours back from
 * now(), so the data moves along with the clock.
 */
import type { Post } from '@/types/feed'
import type { Transaction } from '@/types/money'
import { startOfDay } from '../days'
import { HERE } from '../http/addresses'
import { postsOf } from '../shop'
import { type Account, now, type StoredTransaction, type TransactionState, type Visit, type World } from '../world'

const HOUR = 3600
const DAY = 24 * HOUR
/** A year up to yesterday, and today. */
const METRICS_DAYS = 366

interface Order {
  amount: number
  /** Hours since it was made. */
  age: number
  state: TransactionState
  orderId?: string
}

const list = <Item>(length: number, make: (index: number) => Item) => Array.from({ length }, (_, index) => make(index))

/** Orders need weeks to be confirmed, so the open ones are the newest. */
const orders: Order[] = [
  // The k-th newest is worth ((7k mod 25) + 1) dollars; only the first is from the last day.
  ...list(25, index => ({
    amount: (((7 * (index + 1)) % 25) + 1) * 100,
    age: 5 + index * 26,
    state: 'TransactionStatePending' as const,
    orderId: index === 2 ? 'fake_A1' : undefined,
  })),
  ...list(12, index => ({ amount: 2500, age: (32 + index * 3) * 24, state: 'TransactionStateSuccess' as const })),
  ...list(3, index => ({ amount: 500, age: (18 + index * 20) * 24, state: 'TransactionStateFailure' as const })),
]

export function fillAnnasAccounts(world: World, ana: Account) {
  const products = Object.values(world.products).map(({ product }) => product.sku)

  // An orderId of undefined takes the default built from the age, so the newest order is "KX-4005"
  // while the third keeps "fake_A1".
  const paidOrders = orders.map(({ amount, age, state, orderId = `KX-${4000 + age}` }, index): StoredTransaction => {
    // Steps of five spread the orders over the products. In an empty store the remainder is NaN,
    // which finds nothing, and the names stay blank.
    const { siteName, brandName } = products[(index * 5) % products.length] ?? { siteName: '', brandName: '' }
    // One order, the eighth, goes without extra altogether, since spreading false adds no key.
    const isWithoutDetails = index === 7
    const shortUrl = linkOf(index)
    return {
      ...transaction('SourceTypeOrder', amount, age, state),
      ...(!isWithoutDetails && { extra: { orderId, retailer: siteName, brand: brandName, shortUrl } }),
    }
  })

  ana.transactions = [
    ...paidOrders,
    {
      ...transaction('SourceTypeActivity', 300, 3 * 24, 'TransactionStatePending'),
      extra: {
        activityUser: 'mia.looks',
        activityName: 'First order of an invited creator',
        activityDates: 'This month',
      },
    },
    {
      ...transaction('SourceTypeActivity', 1250, 20 * 24, 'TransactionStateSuccess'),
      extra: { activityUser: 'zoe_styles', activityName: 'Invited creator', activityDates: 'Last month' },
    },
    {
      ...transaction('SourceTypeWithdrawal', 10000, 10 * 24, 'TransactionStateSuccess'),
      extra: { payAccount: 'ana@example.com', payPlatform: 'PayPal', payFee: 25 },
    },
  ]
  ana.visits = visitsOf(ana)
}

export function transaction(
  sourceType: Transaction['sourceType'],
  amount: number,
  age: number,
  state: TransactionState,
): StoredTransaction {
  // The age is in hours and may be a fraction, hence the rounding down to whole seconds.
  const eventStartUtc = Math.floor(now() - age * HOUR)
  // A settled transaction is updated 30 days after its start, but an hour ago at the latest. One
  // that is 38 days old was updated 8 days ago; one of 18 days would lie in the future, so it gets
  // the hour.
  return {
    amount,
    action: sourceType === 'SourceTypeWithdrawal' ? 'TransactionActionOut' : 'TransactionActionIn',
    sourceType,
    state,
    eventStartUtc,
    updatedUtc: state === 'TransactionStatePending' ? eventStartUtc : Math.min(now() - HOUR, eventStartUtc + 30 * DAY),
  }
}

const linkOf = (index: number) => `${HERE}/pages/go/${index % 2 ? 'ana-sneak' : 'ana-dress'}`

/** Views and clicks rise and fall with the weekdays; orders are those of the account. */
function visitsOf(account: Account): Visit[] {
  const posts = postsOf(account)
  const productIds = account.feed.flatMap(({ type, data }) => (type === 'Product' ? [data.sku.skuProductId] : []))
  const today = startOfDay(now())

  // Each day has twelve visits, four for each of three platforms. Without posts or products the
  // ids become empty strings.
  const visits = list(METRICS_DAYS, age =>
    ['Instagram', 'TikTok', 'Others'].flatMap((platform, rank) =>
      list(4, turn => {
        const index = age * 4 + turn
        const weekday = (age % 7) + 2
        // For today's second Instagram visit, index is 1 and weekday 2: (40 + 37) * 2 gives 154
        // impressions, and 7% of them make 11 clicks. Each further platform loses 30 points of the
        // factor.
        const impressions = Math.round((40 + ((index * 37) % 60)) * weekday * (1 - rank * 0.3))
        return {
          day: today - age * DAY,
          platform,
          postId: posts[index % posts.length]?.id ?? '',
          productId: productIds[index % productIds.length] ?? '',
          shortLink: linkOf(index),
          impressions,
          clicks: Math.round(impressions * (0.06 + (index % 5) * 0.01)),
          orders: 0,
          commissions: 0,
        }
      }),
    ),
  ).flat()

  for (const { sourceType, state, eventStartUtc, amount } of account.transactions) {
    // Pending orders count as well; failed ones earn nothing.
    if (sourceType !== 'SourceTypeOrder' || state === 'TransactionStateFailure') continue
    const orderDay = startOfDay(eventStartUtc)
    // Days are compared for equality, which needs startOfDay to give boundaries exactly DAY apart.
    const ofThatDay = visits.filter(({ day }) => day === orderDay)
    // An order of 800 goes to the ninth of the twelve visits, the first one of "Others". Amounts
    // have to be whole hundreds, as a fractional index finds no visit; the same goes for orders
    // older than the visits.
    const visit = ofThatDay[(amount / 100) % ofThatDay.length]
    if (visit) Object.assign(visit, { orders: visit.orders + 1, commissions: visit.commissions + amount })
  }
  countVisits(posts, visits)
  return visits
}

/**
 * Adds to the counts that the posts already have, changing them in place, so a second run with the
 * same visits would count them twice. Visits of unknown posts are passed over.
 */
export function countVisits(posts: Post[], visits: Visit[]) {
  const byId = new Map(posts.map(post => [post.id, post]))
  for (const { postId, clicks, impressions } of visits) {
    const post = byId.get(postId)
    if (post) Object.assign(post, { clicks: post.clicks + clicks, exposure: post.exposure + impressions })
  }
}
