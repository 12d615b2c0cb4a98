/*
 * Tops the world up to fixed numbers of retailers and products, keeping what is already there.
 * Retailers come first because products pick theirs from them; then the categories are completed,
 * and each new product is made from one of the ranges in turn. A single chance goes through all
 * these steps, so adding, dropping or moving a draw changes what the later ones get. The world is
 * changed in place.
 */
import type { Category, Product, Retailer } from '@/types/product'
import { byName, shortUrlOf } from '../../catalogue'
import type { Piece } from '../../pictures/products'
import { type ColourName, colours } from '../../pictures/svg'
import type { StoredProduct, World } from '../../world'
import { CLOTHES_SIZES, capital, FIRST_ID, newProduct, SHOE_SIZES, slugOf } from '../products'
import { newRetailer } from '../retailers'
import { type Chance, newChance } from './chance'
import { brandName, shopName } from './names'

/**
 * These are totals that include what the world already holds, not numbers to add.
 */
const RETAILERS = 500
const BRANDS = 3000
const PRODUCTS = 5000

/**
 * The category is a path of names divided by slashes, from the top down. The bounds are whole
 * dollars, while the prices made from them are in hundredths.
 */
type Range = [piece: Piece, name: string, category: string, fromDollars: number, toDollars: number]

/**
 * Styles and materials are single words divided by spaces, so a name of two words would be split
 * into two choices. Kinds without sizes give products without a Size attribute.
 */
interface Kind {
  styles: string
  materials: string
  sizes?: string[]
  ranges: Range[]
}

/**
 * Category names have to be spelt as in the existing tree, since a different spelling adds a
 * second category beside the first.
 */
const kinds: Kind[] = [
  {
    styles: 'Soft Classic Vintage Relaxed Cropped Oversized Tailored Weekend Pleated Garden',
    materials: 'Linen Silk Cotton Wool Cashmere Velvet Denim',
    sizes: CLOTHES_SIZES,
    ranges: [
      ['maxiDress', 'Maxi Dress', 'Women/Clothing/Dresses/Maxi', 60, 480],
      ['midiDress', 'Midi Dress', 'Women/Clothing/Dresses/Midi', 45, 390],
      ['slipDress', 'Slip Dress', 'Women/Clothing/Dresses/Slip', 40, 320],
      ['shirt', 'Shirt', 'Women/Clothing/Tops/Shirts', 15, 180],
      ['knit', 'Jumper', 'Women/Clothing/Tops/Knitwear', 35, 420],
      ['blazer', 'Blazer', 'Women/Clothing/Jackets/Blazers', 90, 900],
      ['trench', 'Trench Coat', 'Women/Clothing/Jackets/Coats', 120, 1900],
      ['jeans', 'Trousers', 'Women/Clothing/Bottoms/Trousers', 30, 260],
      ['skirt', 'Skirt', 'Women/Clothing/Bottoms/Skirts', 25, 240],
      ['shirt', 'Overshirt', 'Men/Clothing/Tops/Shirts', 20, 190],
      ['knit', 'Sweater', 'Men/Clothing/Tops/Knitwear', 40, 450],
      ['blazer', 'Suit Jacket', 'Men/Clothing/Jackets', 110, 1400],
    ],
  },
  {
    styles: 'Classic Retro City Weekend Everyday Low Pointed Padded',
    materials: 'Leather Suede Canvas Satin Recycled',
    sizes: SHOE_SIZES,
    ranges: [
      ['sneaker', 'Sneaker', 'Shoes/Sneakers/Everyday', 40, 260],
      ['runner', 'Running Shoe', 'Shoes/Sneakers/Sport/Running', 70, 240],
      ['boot', 'Ankle Boot', 'Shoes/Boots', 80, 780],
      ['pump', 'Pump', 'Shoes/Heels/Pumps', 60, 850],
      ['sandal', 'Sandal', 'Shoes/Sandals', 25, 420],
    ],
  },
  {
    styles: 'Rosewood Cherry Honey Midnight Peach Plum Sunset Naked',
    materials: 'Matte Satin Velvet Glossy Sheer',
    ranges: [
      ['lipstick', 'Lipstick', 'Beauty/Lips/Colour/Lipsticks', 6, 48],
      ['gloss', 'Lip Gloss', 'Beauty/Lips/Colour/Gloss', 5, 36],
      ['lipLiner', 'Lip Liner', 'Beauty/Lips/Colour/Liners', 4, 30],
      ['balm', 'Lip Balm', 'Beauty/Lips/Care', 3, 28],
    ],
  },
  {
    styles: 'Everyday Saddle Evening Mini Quilted Woven Travel Signature',
    materials: 'Leather Suede Canvas Velvet Raffia',
    ranges: [
      ['tote', 'Tote', 'Bags/Totes', 40, 1600],
      ['crossbody', 'Crossbody', 'Bags/Shoulder Bags/Crossbodies', 50, 2400],
      ['bucketBag', 'Bucket Bag', 'Bags/Shoulder Bags/Bucket Bags', 60, 1900],
      ['clutch', 'Clutch', 'Bags/Clutches', 30, 3900],
    ],
  },
]

const LONG_ENDING =
  ', Limited Edition of the Spring Collection, Made in Cooperation with Four Creators, Only Online and While Stocks Last'

/** Fills the store up, so that lists, filters and sort orders have something to do. */
export function fillStore(world: World) {
  const chance = newChance(11)
  addRetailers(world, chance)

  const retailers = Object.values(world.retailers)
  const held = Object.values(world.products)
  // Brands that the existing products already use count towards the total.
  const newBrands = BRANDS - new Set(held.map(({ product }) => product.sku.brandName)).size
  const ranges = kinds.flatMap(kind =>
    kind.ranges.map(range => ({ kind, range, path: addCategory(world.categories, range[2].split('/')) })),
  )

  // Numbers go on from the count of existing products, which must have taken the ids from FIRST_ID
  // upwards without gaps; otherwise a new product could replace one of them. With 5000 or more
  // there is nothing to add.
  for (let number = held.length; number < PRODUCTS; number++) {
    const index = number - held.length
    // Once every new brand has its product, cubing the draw favours the low indexes: with 2990 new
    // brands, a draw of 0.5 gives 0.125 * 2990, so index 373.
    const stored = productOf({
      ...(ranges[index % ranges.length] as (typeof ranges)[number]),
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
    // NFKD parts accents from their letters, so that removing non-word characters drops only the
    // accent: "Café Noé" becomes "cafenoe.example".
    const domain = `${name.normalize('NFKD').replace(/\W/g, '').toLowerCase()}.example`
    const currency = chance.happens(0.7) ? '$' : chance.pick(['€', '£', 'C$', 'CHF'])
    // Halving allows half percents: the bounds 2 and 50 stand for 1% and 25%. Amounts are used as
    // drawn.
    const retailer = chance.happens(0.8)
      ? newRetailer(name, domain, 'Percentage', chance.between(2, 50) / 2, currency)
      : newRetailer(name, domain, 'Amount', chance.between(1, 60), currency)
    retailers.push({ ...retailer, priority: chance.happens(0.2) ? 'LevelHigh' : 'LevelDefault' })
  }
  retailers.sort((one, other) => byName(one.brandName, other.brandName))
  // The record is rebuilt so that its values come out sorted by name. That holds as long as the
  // ids don't look like whole numbers, which objects list first and in numeric order.
  world.retailers = Object.fromEntries(retailers.map(retailer => [retailer.id, retailer]))
}

/** Finds or makes each category on the way down. */
function addCategory(categories: Category[], [name = '', ...below]: string[], parentId = ''): Category[] {
  // Only siblings are compared, so "Clothing" under "Men" is another category than the one under
  // "Women".
  let category = categories.find(category => category.name === name)
  if (!category) {
    // The id is the parent's plus the place among the siblings: a third child of "111" gets
    // "1113". This needs short lists, as an eleventh child of "1" would get "111", the id of the
    // first child of "11".
    category = { id: `${parentId}${categories.length + 1}`, name, children: [] }
    categories.push(category)
  }
  // The path runs from the top category to the deepest one, and categoryIds keeps that order.
  return [category, ...(below.length ? addCategory(category.children, below, category.id) : [])]
}

interface Details {
  kind: Kind
  range: Range
  path: Category[]
  id: number
  brand: string
  retailer: Retailer
  hasAllSizes: boolean
  chance: Chance
}

function productOf({ kind, range, path, id, brand, retailer, hasAllSizes, chance }: Details) {
  const [piece, name, , from, to] = range
  // These are called without their object, so they must not rely on "this".
  const { happens, between, pick } = chance
  const colour = pick(Object.keys(colours) as ColourName[])
  const material = pick(kind.materials.split(' '))
  const title = `${pick(kind.styles.split(' '))} ${material} ${name}${happens(0.03) ? LONG_ENDING : ''}`
  // Most products are cheap ones.
  const msrp = happens(0.01) ? 0 : Math.round(from + (to - from) * chance.next() ** 2) * 100 + pick([0, 0, 50, 95, 99])
  // With bounds of 60 and 480, a draw of 0.5 gives 165 dollars; with 95 added the msrp is 16595,
  // and 20% off leaves 13276. An msrp of 0 makes the price 0 too.
  const price = happens(0.45) ? Math.round(msrp * (1 - between(5, 85) / 100)) : msrp

  // Long titles are cut in the slug, so the last digits of the id keep products with the same
  // beginning apart.
  const product = newProduct({
    id,
    title,
    brand,
    retailer,
    path,
    piece,
    colour,
    price,
    msrp,
    slug: `${slugOf(title).slice(0, 60)}-${id % 10_000}`,
  })
  // Filtering keeps the sizes in their order but may leave none, in which case Size is omitted
  // below.
  const sizes = kind.sizes?.filter(() => hasAllSizes || happens(0.7))
  const stored: StoredProduct = {
    product: happens(0.04) ? withGaps(product, chance) : product,
    categoryIds: path.map(category => category.id),
    attributes: { Color: [capital(colour)], Material: [material], ...(sizes?.length && { Size: sizes }) },
    isDiscontinued: happens(0.01),
  }
  // Set after the choice between the full product and the one with gaps, so it reaches the object
  // that is stored.
  if (happens(0.1)) stored.product.shortUrl = shortUrlOf(product.sku.canonicalUrl)
  return stored
}

/** Shops don't tell everything about each product. */
function withGaps(product: Product, { pick }: Chance): Product {
  const { sku, commission } = product
  // Each product loses one thing at most. The variants are copies, so the product passed in stays
  // complete, and without msrp and discount it still has its price.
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
