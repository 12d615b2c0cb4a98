import type { FastifyInstance } from 'fastify'
import type { Id } from '@/types/common'
import type { ConvertAnswer, Product, Retailer } from '@/types/product'
import { commissionOf, shortUrlOf, UNKNOWN_PRODUCT, withSavedMark } from '../catalogue'
import { Refusal } from '../http/refusals'
import type { World } from '../world'
import { productIdsOfPost, similarTo } from './products'

const MOST_RECOMMENDED = 10

/** Turns the address of a shop's page into a link that earns. */
export function convertService(server: FastifyInstance, world: World) {
  server.post<{ Body: { productUrl: string; postId?: Id } }>(
    '/kelpa/v2/product-gateway/converts',
    ({ account, body: { productUrl, postId } }): ConvertAnswer => {
      const { domain, path } = shopPage(productUrl)
      const retailer = Object.values(world.retailers).find(retailer => retailer.domain === domain)
      if (!retailer) throw new Refusal(3, 'This site or retailer is not supported.')

      const product = convertedProduct(world, retailer, path)
      const inPost = productIdsOfPost(account, postId)
      const isInPost = ({ sku }: Product) => inPost.includes(sku.skuProductId)
      const recommended = product.sku.title ? similarTo(world, product.sku.skuProductId).slice(0, MOST_RECOMMENDED) : []
      const offered = recommended.filter(other => !isInPost(other))

      const shortUrl = shortUrlOf(productUrl)
      if (!account.links.some(({ url }) => url === shortUrl)) {
        account.links.unshift({ url: shortUrl, address: `https://${domain}${path}`, clicks: 0 })
      }
      return {
        data: { ...withSavedMark(account, product), from: 'Converts', shortUrl },
        recommends: offered.map(withPlainCommission),
        existInPost: isInPost(product),
        allRecommendInPost: recommended.length > 0 && offered.length === 0,
      }
    },
  )
}

/** Our own copies of the shops name the real one in their path. */
export function shopPage(address: string) {
  try {
    const { hostname, pathname } = new URL(/^https?:/i.test(address) ? address : `https://${address}`)
    const [, domain = hostname, path = pathname] = pathname.match(/^\/pages\/\w+\/shop\/([^/]+)(.*)$/) ?? []
    return { domain: domain.replace(/^www\./, ''), path }
  } catch {
    throw new Refusal(3, 'This is not a web address.')
  }
}

/** A page that shows no single product has neither title nor pictures. */
function convertedProduct(world: World, retailer: Retailer, path: string): Product {
  const ofRetailer = Object.values(world.products)
    .map(({ product }) => product)
    .filter(({ sku }) => sku.siteName === retailer.brandName)
  const product = path.includes('/p/')
    ? (ofRetailer.find(({ sku }) => sku.canonicalUrl.endsWith(path)) ?? ofRetailer[0])
    : undefined
  if (product) return { ...product, commission: commissionOf(retailer, product.sku.price.price) }

  const { sku, ...rest } = UNKNOWN_PRODUCT
  const canonicalUrl = `https://${retailer.domain}${path}`
  return {
    ...rest,
    sku: { ...sku, siteName: retailer.brandName, canonicalUrl },
    commission: commissionOf(retailer, 0),
  }
}

/** Here the app reads the commission from a second field; the first one is only a number. */
const withPlainCommission = (product: Product) =>
  ({ ...product, commission: product.commission.commissionMax, commissionV2: product.commission }) as unknown as Product
