import { createHash } from 'node:crypto'
import type { Category, Commission, Product, Retailer } from '@/types/product'
import { HERE } from './http/addresses'
import type { Account, World } from './world'

const currencyCodes: Record<string, string> = { $: 'USD', '€': 'EUR', '£': 'GBP', C$: 'CAD', CHF: 'CHF' }

/** What an order over this price earns with a retailer. */
export function commissionOf(retailer: Retailer, price: number): Commission {
  const rate = Number(retailer.displayCommissionRate)
  return {
    commissionType: retailer.method,
    commissionMax: rate,
    commissionAmountMax: retailer.method === 'Percentage' ? Math.round((price * rate) / 100) : rate * 100,
    currencySymbol: retailer.currencySymbol,
    currencyCode: currencyCodes[retailer.currencySymbol] ?? '',
    countries: retailer.country,
    lockDescription: retailer.lockDescription,
    detail: retailer.detail,
  }
}

/** What is left of a product when nothing is known about it. */
export const UNKNOWN_PRODUCT: Product = {
  sku: {
    skuProductId: '0',
    spuProductId: '0',
    skuId: '',
    spuId: '',
    title: '',
    brandName: '',
    siteName: '',
    description: '',
    canonicalUrl: '',
    stdCateId: '',
    stdSubCateId: '',
    stdCateName: '',
    stdSubCateName: '',
    price: { price: 0, msrp: 0, discount: 0, symbol: '$', currency: 'USD' },
    resource: { medias: [] },
  },
  commission: {
    commissionType: 'CommissionUnknown',
    commissionMax: 0,
    commissionAmountMax: 0,
    currencySymbol: '$',
    currencyCode: 'USD',
    countries: [],
    lockDescription: '',
    detail: [],
  },
  from: '',
  shortUrl: '',
  isCollect: false,
}

/** From the outermost category to the one that is meant. */
export function categoryPath(categories: Category[], isMeant: (category: Category) => boolean): Category[] {
  for (const category of categories) {
    if (isMeant(category)) return [category]
    const below = categoryPath(category.children, isMeant)
    if (below.length) return [category, ...below]
  }
  return []
}

/** The same address always gets the same short one. */
export const shortUrlOf = (address: string) =>
  `${HERE}/pages/go/${createHash('sha1').update(address).digest('hex').slice(0, 7)}`

/** Our own copy of a shop's page, which can be opened without leaving this server. */
export const copyOfShop = (address: string) => `${HERE}/pages/retailers/shop/${address.replace(/^https?:\/\//, '')}`

export const findRetailer = (world: World, name: string) =>
  Object.values(world.retailers).find(({ brandName }) => brandName === name)

/** Every list tells the account which products it has saved. */
export const withSavedMark = (account: Account, product: Product): Product => ({
  ...product,
  isCollect: account.savedProducts.includes(product.sku.skuProductId),
})

/** Files names as a reader looks for them, whatever their case and accents. */
export const byName = new Intl.Collator('en').compare
