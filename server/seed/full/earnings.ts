/*
 * Fills an account with about three years of made-up visits, orders, rewards and payouts. One dice
 * thrower with a fixed seed goes through visits, orders and rewards in turn, so adding or moving a
 * throw changes the figures after it. Orders are written back into the visits they came from, and
 * payouts are summed from the orders, so the figures agree with each other. The account needs its
 * posts first, at least one of them with products.
 */
import type { Seconds } from '@/types/common'
import type { Product } from '@/types/product'
import { shortUrlOf } from '../../catalogue'
import { startOfDay } from '../../days'
import { postsOf } from '../../shop'
import { type Account, now, type StoredProduct, type StoredTransaction, type Visit, type World } from '../../world'
import { countVisits, transaction } from '../earnings'
import { type Chance, newChance } from './chance'
import { SHOP_DAYS } from './shop'

const ORDERS = 10_000
const HOURS = 24
/**
 * In seconds, like now() and the visit days; the shop counts its day in milliseconds.
 */
const DAY = HOURS * 3600
const MONTH = 30
/** Until then an order can be sent back. */
const DAYS_TO_CONFIRM = 35
/** How much of the creator's audience is on each platform. */
const platforms = { Instagram: 1, TikTok: 0.8, Youtube: 0.4, Pinterest: 0.25, Others: 0.15 }

/** Years of visits, the orders that came from them, and the payouts of what those earned. */
export function fillAccounts(world: World, ana: Account) {
  const chance = newChance(5)
  const visits = visitsOf(ana, chance)
  // Raises orders and commissions on the visit objects themselves, so it has to run before
  // countVisits gets them.
  const orders = ordersFrom(world, visits, chance)
  countVisits(postsOf(ana), visits)
  ana.visits = visits
  ana.transactions = [...orders, ...rewards(chance), ...payouts(orders)]
}

function visitsOf(ana: Account, chance: Chance): Visit[] {
  const today = startOfDay(now())
  const posts = postsOf(ana)
    .filter(({ products }) => products.length)
    .map(post => ({ ...post, day: startOfDay(Date.parse(post.metadata.createdTime) / 1000) }))
  let newest = 0

  return Array.from({ length: SHOP_DAYS + 1 }, (_, age) => {
    const day = today - age * DAY
    // Expects posts from new to old: as the days go back, posts made after the day are skipped,
    // down to the last one at most.
    while (newest < posts.length - 1 && (posts[newest]?.day ?? 0) > day) newest++
    // More followers every year, and most of them look in at the weekend.
    const audience = 900 * (1.2 - age / SHOP_DAYS) * (1 + (new Date(day * 1000).getUTCDay() % 6 === 0 ? 0.5 : 0))

    return Object.entries(platforms).flatMap(([platform, share]) =>
      Array.from({ length: 4 }, (): Visit => {
        // Squaring the throw favours fresh posts: 0.5 goes 22 posts back, 0.9 goes 72. The cap
        // keeps the oldest days on the last post.
        const post = posts[Math.min(newest + Math.floor(chance.next() ** 2 * 90), posts.length - 1)]
        const product = chance.pick(post?.products ?? []) as Product
        const impressions = Math.round(audience * share * (0.5 + chance.next())) + 20
        return {
          day,
          platform,
          postId: post?.id ?? '',
          productId: product.sku.skuProductId,
          shortLink: shortUrlOf(product.sku.canonicalUrl),
          impressions,
          clicks: Math.round(impressions * (0.05 + chance.next() / 10)) + 5,
          orders: 0,
          commissions: 0,
        }
      }),
    )
  }).flat()
}

function ordersFrom(world: World, visits: Visit[], chance: Chance): StoredTransaction[] {
  const byDay = new Map<Seconds, Visit[]>()
  for (const visit of visits) byDay.set(visit.day, [...(byDay.get(visit.day) ?? []), visit])

  // A throw of 0.75 gives half of SHOP_DAYS, so three out of four orders lie in the newer half.
  return Array.from({ length: ORDERS }, (_, index) => {
    // They grow more with the audience.
    const age = (1 - Math.sqrt(1 - chance.next())) * SHOP_DAYS
    const isReturned = chance.happens(0.08)
    const state =
      age < DAYS_TO_CONFIRM
        ? 'TransactionStatePending'
        : isReturned
          ? 'TransactionStateFailure'
          : 'TransactionStateSuccess'
    const order = transaction('SourceTypeOrder', 0, age * HOURS, state)

    // Visits cover one day more than SHOP_DAYS, because an order of almost that age can fall on
    // the calendar day before. A day without visits would leave nothing to pick.
    const visit = chance.pick(byDay.get(startOfDay(order.eventStartUtc)) ?? [])
    const { sku, commission } = (world.products[visit.productId] as StoredProduct).product
    // At least 50 cents, so a product without commission still earns, and doubled for one order in
    // four: 600 becomes 1200.
    order.amount = Math.max(commission.commissionAmountMax, 50) * chance.pick([1, 1, 1, 2])
    // A returned order keeps its amount but adds nothing to its visit.
    if (state !== 'TransactionStateFailure') {
      visit.orders++
      visit.commissions += order.amount
    }
    if (chance.happens(0.99)) {
      const orderId = `${chance.happens(0.01) ? 'fake_' : ''}KX-${100_000 + index}`
      order.extra = { orderId, retailer: sku.siteName, brand: sku.brandName, shortUrl: visit.shortLink }
    }
    return order
  })
}

const rewards = ({ pick, between }: Chance) =>
  Array.from({ length: 80 }, (_, index): StoredTransaction => {
    const state = index < 4 ? 'TransactionStatePending' : 'TransactionStateSuccess'
    return {
      ...transaction('SourceTypeActivity', between(1, 30) * 50, index * 13 * HOURS, state),
      extra: {
        activityUser: pick(['mia.looks', 'zoe_styles', 'the.long.name.of.a.creator', 'kim']),
        activityName: pick(['Invited creator', 'First order of an invited creator']),
        activityDates: 'Spring event',
      },
    }
  })

/** Each month pays out what had been confirmed by then. */
function payouts(orders: StoredTransaction[]): StoredTransaction[] {
  const confirmed = orders.filter(({ state }) => state === 'TransactionStateSuccess')
  return Array.from({ length: Math.floor(SHOP_DAYS / MONTH) - 2 }, (_, month) => {
    // Payout 0 is made now for orders 60 to 90 days old, payout 1 was made 30 days ago for those
    // 90 to 120 days old. An order is therefore past DAYS_TO_CONFIRM when it is paid out.
    const end = now() - (month + 2) * MONTH * DAY
    const amount = confirmed
      .filter(({ eventStartUtc }) => eventStartUtc < end && eventStartUtc >= end - MONTH * DAY)
      .reduce((sum, order) => sum + order.amount, 0)
    const state = month === 0 ? 'TransactionStatePending' : 'TransactionStateSuccess'
    return {
      ...transaction('SourceTypeWithdrawal', amount, month * MONTH * HOURS, state),
      extra: { payAccount: 'ana@example.com', payPlatform: 'PayPal', payFee: 25 },
    }
  })
}
