import type { Category, Product, Retailer } from '@/types/product'
import { byName, shortUrlOf } from '../../catalogue'
import type { Piece } from '../../pictures/products'
import { type ColourName, colours } from '../../pictures/svg'
import type { StoredProduct, World } from '../../world'
import { CLOTHES_SIZES, capital, FIRST_ID, newProduct, SHOE_SIZES, slugOf } from '../products'
import { newRetailer } from '../retailers'
import { type Chance, newChance } from './chance'
import { brandName, shopName } from './names'

const RETAILERS = 500
const BRANDS = 3000
const PRODUCTS = 5000

interface Range {
  piece: Piece
  name: string
  category: string
  /** Dollars. */
  prices: [from: number, to: number]
  sizes?: string[]
}

const clothing = (piece: Piece, name: string, category: string, ...prices: Range['prices']): Range => ({
  piece,
  name,
  category,
  prices,
  sizes: CLOTHES_SIZES,
})
const shoes = (...range: Parameters<typeof clothing>): Range => ({ ...clothing(...range), sizes: SHOE_SIZES })
const other = (...range: Parameters<typeof clothing>): Range => ({ ...clothing(...range), sizes: undefined })

const ranges: Range[] = [
  clothing('maxiDress', 'Maxi Dress', 'Women/Clothing/Dresses/Maxi', 60, 480),
  clothing('midiDress', 'Midi Dress', 'Women/Clothing/Dresses/Midi', 45, 390),
  clothing('slipDress', 'Slip Dress', 'Women/Clothing/Dresses/Slip', 40, 320),
  clothing('shirt', 'Shirt', 'Women/Clothing/Tops/Shirts', 15, 180),
  clothing('knit', 'Jumper', 'Women/Clothing/Tops/Knitwear', 35, 420),
  clothing('blazer', 'Blazer', 'Women/Clothing/Jackets/Blazers', 90, 900),
  clothing('trench', 'Trench Coat', 'Women/Clothing/Jackets/Coats', 120, 1900),
  clothing('jeans', 'Jeans', 'Women/Clothing/Bottoms/Jeans', 30, 260),
  clothing('skirt', 'Skirt', 'Women/Clothing/Bottoms/Skirts', 25, 240),
  clothing('shirt', 'Overshirt', 'Men/Clothing/Tops/Shirts', 20, 190),
  clothing('knit', 'Sweater', 'Men/Clothing/Tops/Knitwear', 40, 450),
  clothing('blazer', 'Suit Jacket', 'Men/Clothing/Jackets', 110, 1400),
  shoes('sneaker', 'Sneaker', 'Shoes/Sneakers/Everyday', 40, 260),
  shoes('runner', 'Running Shoe', 'Shoes/Sneakers/Sport/Running', 70, 240),
  shoes('boot', 'Ankle Boot', 'Shoes/Boots', 80, 780),
  shoes('pump', 'Pump', 'Shoes/Heels/Pumps', 60, 850),
  shoes('sandal', 'Sandal', 'Shoes/Sandals', 25, 420),
  other('lipstick', 'Lipstick', 'Beauty/Lips/Colour/Lipsticks', 6, 48),
  other('gloss', 'Lip Gloss', 'Beauty/Lips/Colour/Gloss', 5, 36),
  other('lipLiner', 'Lip Liner', 'Beauty/Lips/Colour/Liners', 4, 30),
  other('balm', 'Lip Balm', 'Beauty/Lips/Care', 3, 28),
  other('tote', 'Tote', 'Bags/Totes', 40, 1600),
  other('crossbody', 'Crossbody', 'Bags/Shoulder Bags/Crossbodies', 50, 2400),
  other('bucketBag', 'Bucket Bag', 'Bags/Shoulder Bags/Bucket Bags', 60, 1900),
  other('clutch', 'Clutch', 'Bags/Clutches', 30, 3900),
]

const styles =
  'Soft,Classic,Vintage,Everyday,Weekend,Midnight,Relaxed,Cropped,Signature,Sunday,Mini,Oversized,Garden,City'.split(
    ',',
  )
const materials = 'Linen,Silk,Cotton,Leather,Recycled,Velvet,Satin,Organic,Canvas,Cashmere'.split(',')
const LONG_ENDING =
  ' with Hand-Finished Seams, Two Hidden Pockets and a Detachable Strap, Limited Edition in Cooperation with the Makers of the Spring Collection'

/** Fills the store up, so that lists, filters and sort orders have something to do. */
export function fillStore(world: World) {
  const chance = newChance(11)
  addRetailers(world, chance)

  const retailers = Object.values(world.retailers)
  const held = Object.values(world.products)
  const newBrands = BRANDS - new Set(held.map(({ product }) => product.sku.brandName)).size
  const paths = ranges.map(({ category }) => addCategory(world.categories, category.split('/')))

  for (let number = held.length; number < PRODUCTS; number++) {
    const index = number - held.length
    const stored = productOf(ranges[index % ranges.length] as Range, paths[index % ranges.length] as Category[], {
      id: FIRST_ID + number,
      // Each brand has one product at least; the first ones have most.
      brand: brandName(index < newBrands ? index : Math.floor(chance.next() ** 3 * newBrands)),
      retailer: chance.pick(retailers),
      // The first of each kind comes in all sizes, which keeps the filter's list of them in order.
      hasAllSizes: index < ranges.length,
      chance,
    })
    world.products[stored.product.sku.skuProductId] = stored
  }
}

function addRetailers(world: World, chance: Chance) {
  const retailers = Object.values(world.retailers)
  for (let index = 0; retailers.length < RETAILERS; index++) {
    const name = shopName(index)
    const domain = `${name.normalize('NFKD').replace(/\W/g, '').toLowerCase()}.example`
    const currency = chance.happens(0.7) ? '$' : chance.pick(['€', '£', 'C$', '¥'])
    const retailer = chance.happens(0.8)
      ? newRetailer(name, domain, 'Percentage', chance.between(2, 50) / 2, currency)
      : newRetailer(name, domain, 'Amount', chance.between(1, 60), currency)
    retailers.push({ ...retailer, priority: chance.happens(0.2) ? 'LevelHigh' : 'LevelDefault' })
  }
  retailers.sort((one, other) => byName(one.brandName, other.brandName))
  world.retailers = Object.fromEntries(retailers.map(retailer => [retailer.id, retailer]))
}

/** Finds or makes each category on the way down. */
function addCategory(categories: Category[], [name = '', ...below]: string[], parentId = ''): Category[] {
  let category = categories.find(category => category.name === name)
  if (!category) {
    category = { id: `${parentId}${categories.length + 1}`, name, children: [] }
    categories.push(category)
  }
  return [category, ...(below.length ? addCategory(category.children, below, category.id) : [])]
}

interface Details {
  id: number
  brand: string
  retailer: Retailer
  hasAllSizes: boolean
  chance: Chance
}

function productOf(range: Range, path: Category[], { id, brand, retailer, hasAllSizes, chance }: Details) {
  const { happens, between, pick } = chance
  const colour = pick(Object.keys(colours) as ColourName[])
  const material = pick(materials)
  const title = `${pick(styles)} ${material} ${range.name}${happens(0.03) ? LONG_ENDING : ''}`
  const [from, to] = range.prices
  // Most products are cheap ones.
  const msrp = happens(0.01) ? 0 : Math.round(from + (to - from) * chance.next() ** 2) * 100 + pick([0, 0, 50, 95, 99])
  const price = happens(0.45) ? Math.round(msrp * (1 - between(5, 85) / 100)) : msrp

  const product = newProduct({
    id,
    title,
    brand,
    retailer,
    path,
    piece: range.piece,
    colour,
    price,
    msrp,
    slug: `${slugOf(title).slice(0, 60)}-${id % 10_000}`,
  })
  const sizes = range.sizes?.filter(() => hasAllSizes || happens(0.7))
  const stored: StoredProduct = {
    product: happens(0.04) ? withGaps(product, chance) : product,
    categoryIds: path.map(category => category.id),
    attributes: { Color: [capital(colour)], Material: [material], ...(sizes?.length && { Size: sizes }) },
    isDiscontinued: happens(0.01),
  }
  if (happens(0.1)) product.shortUrl = shortUrlOf(product.sku.canonicalUrl)
  return stored
}

/** Shops don't tell everything about each product. */
function withGaps(product: Product, { pick }: Chance): Product {
  const { sku, commission } = product
  return pick<Product>([
    { ...product, sku: { ...sku, description: '' } },
    { ...product, sku: { ...sku, resource: { medias: [] } } },
    { ...product, sku: { ...sku, price: { ...sku.price, msrp: 0, discount: 0 } } },
    {
      ...product,
      commission: { ...commission, commissionType: 'CommissionUnknown', commissionMax: 0, commissionAmountMax: 0 },
    },
  ])
}
