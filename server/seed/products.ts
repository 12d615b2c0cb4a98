/*
 * Turns a table of short rows into complete products, stored under their ids. Each row is joined
 * with its retailer and category path, both found by name, so retailers and categories have to
 * exist before. The general builder works out addresses, discount, commission and pictures; the
 * seeding step then adds what is particular to single titles, such as special commissions, sizes
 * and the discontinued mark. Prices are written in dollars and leave the table as cents.
 */
import type { Cents } from '@/types/common'
import type { Category, Commission, Picture, Product, ProductMedia, Retailer } from '@/types/product'
import { categoryPath, commissionOf, shortUrlOf } from '../catalogue'
import { drawn } from '../pictures/drawings'
import { type Piece, productSize } from '../pictures/products'
import type { ColourName } from '../pictures/svg'
import { typeUrl } from '../typeUrl'
import type { StoredProduct } from '../world'

/**
 * Retailer and category are names that must match an existing entry letter for letter; the type
 * cannot check that.
 */
type Row = [
  title: string,
  brand: string,
  retailer: string,
  /** The innermost category. */
  category: string,
  piece: Piece,
  colour: ColourName,
  price: number,
  /** Price before a reduction. */
  msrp?: number,
]

/**
 * The position decides the id, so a row put in between shifts the ids of all rows below it. The
 * last row has a price of 0, which the discount has to cope with.
 */
const rows: Row[] = [
  ['Linen Maxi Dress', 'Everly', 'Everly Atelier', 'Maxi', 'maxiDress', 'sage', 129, 169],
  ['Court Sneaker', 'Acme', 'Acme Shoes', 'Sneakers', 'sneaker', 'white', 89.95],
  ['Velvet Matte Lipstick', 'Fable', 'Fable Beauty', 'Lips', 'lipstick', 'red', 24],
  ['Saddle Crossbody', 'Greyfriars', 'Greyfriars', 'Bags', 'crossbody', 'camel', 248, 310],
  ['Wrap Midi Dress', 'Delphine', 'Delphine', 'Midi', 'midiDress', 'terracotta', 98, 140],
  ['Air Runner 2', 'Acme', 'Acme Shoes', 'Sneakers', 'runner', 'navy', 119.99, 149.99],
  ['Cherry Lip Oil', 'Juno', 'Juno Lip Bar', 'Lips', 'gloss', 'berry', 18.5],
  ['Everyday Tote', 'Kindred', 'Kindred Goods', 'Bags', 'tote', 'black', 79],
  ['Silk Slip Dress', 'Opal', 'Opal Street', 'Midi', 'slipDress', 'rose', 154.5, 189],
  ['Tailored Blazer', 'Marlow', 'Marlow', 'Clothing', 'blazer', 'black', 189],
  ['Suede Ankle Boot', 'Harbour', 'Harbour Lane', 'Shoes', 'boot', 'brown', 210, 260],
  ['Honey Lip Balm', 'Lumen', 'Lumen Beauty', 'Lips', 'balm', 'rose', 12],
  ['Tiered Maxi Dress', 'Ivy', 'Ivy & Oak Street', 'Maxi', 'maxiDress', 'mustard', 112],
  ['Canvas High Top', 'Cobalt', 'Cobalt Row', 'Sneakers', 'sneaker', 'terracotta', 65, 75],
  ['Rosewood Lip Liner', 'Fable', 'Fable Beauty', 'Lips', 'lipLiner', 'rose', 14.5],
  ['Drawstring Bucket Bag', 'Greyfriars', 'Greyfriars', 'Bags', 'bucketBag', 'sand', 198],
  ['Chunky Cable Knit', 'Nordhus', 'Nordhus', 'Clothing', 'knit', 'cream', 95, 120],
  ['Satin Pump', 'Delphine', 'Delphine', 'Shoes', 'pump', 'red', 165],
  ['Glass Shine Gloss', 'Juno', 'Juno Lip Bar', 'Lips', 'gloss', 'blush', 21],
  ['Quilted Clutch', 'Opal', 'Opal Street', 'Bags', 'clutch', 'lilac', 88, 110],
  ['Evening Maxi Dress', 'Everly', 'Everly Atelier', 'Maxi', 'maxiDress', 'navy', 229.9, 280],
  ['Trail Runner', 'Acme', 'Acme Shoes', 'Sneakers', 'runner', 'teal', 134],
  ['Soft Trench Coat', 'Quill', 'Quill & Thread', 'Clothing', 'trench', 'sand', 275, 340],
  ['Berry Stain Lipstick', 'Lumen', 'Lumen Beauty', 'Lips', 'lipstick', 'berry', 26],
  ['Weekend Tote', 'Birch', 'Birch & Vale', 'Bags', 'tote', 'terracotta', 142],
  ['Garden Midi Dress', 'Ivy', 'Ivy & Oak Street', 'Midi', 'midiDress', 'sky', 84, 105],
  ['Retro Low Sneaker', 'Cobalt', 'Cobalt Row', 'Sneakers', 'sneaker', 'green', 72.5],
  ['Straight-Leg Jeans', 'Cobalt', 'Cobalt Row', 'Clothing', 'jeans', 'denim', 88],
  ['Mint Lip Balm', 'Birch', 'Birch & Vale', 'Lips', 'balm', 'sage', 9.9],
  ['Chain Crossbody', 'Opal', 'Opal Street', 'Bags', 'crossbody', 'black', 175, 210],
  ['Strappy Sandal', 'Harbour', 'Harbour Lane', 'Shoes', 'sandal', 'camel', 98.5],
  ['Sunday Maxi Dress', 'Birch', 'Birch & Vale', 'Maxi', 'maxiDress', 'terracotta', 139],
  ['City Runner', 'Marlow', 'Marlow', 'Sneakers', 'runner', 'grey', 99, 129],
  ['Pleated Skirt', 'Quill', 'Quill & Thread', 'Clothing', 'skirt', 'camel', 76],
  ['Nude Satin Lipstick', 'Fable', 'Fable Beauty', 'Lips', 'lipstick', 'blush', 24, 30],
  ['Mini Bucket Bag', 'Kindred', 'Kindred Goods', 'Bags', 'bucketBag', 'mustard', 120],
  ['Party Midi Dress', 'Delphine', 'Delphine', 'Midi', 'slipDress', 'green', 132, 165],
  ['Organic Cotton Tee', 'Nordhus', 'Nordhus', 'Clothing', 'shirt', 'white', 32],
  ['Leather Sneaker', 'Harbour', 'Harbour Lane', 'Sneakers', 'sneaker', 'blush', 110],
  ['Evening Clutch', 'Everly', 'Everly Atelier', 'Bags', 'clutch', 'berry', 0],
]

/** What a shop took out of its range after somebody had saved it. */
export const DISCONTINUED = 'Last Season Tote'
/**
 * Kept apart from the rows but added behind them, so it gets the highest id of the seeded
 * products.
 */
const discontinued: Row = [DISCONTINUED, 'Birch', 'Birch & Vale', 'Bags', 'tote', 'lilac', 59]

/** Not every commission is a share of the price. */
const specialCommissions: Record<string, Partial<Commission>> = {
  'Everyday Tote': { commissionType: 'Amount', commissionMax: 6, commissionAmountMax: 600 },
  'Organic Cotton Tee': { commissionType: 'CommissionUnknown', commissionMax: 0, commissionAmountMax: 0 },
}

export const CLOTHES_SIZES = ['XS', 'S', 'M', 'L', 'XL']
export const SHOE_SIZES = ['36', '37', '38', '39', '40', '41']
/**
 * Looked up by innermost category. Bags, Lips, and the broader Shoes and Clothing have no entry,
 * so their products come without attributes.
 */
const sizes: Record<string, string[]> = { Maxi: CLOTHES_SIZES, Midi: CLOTHES_SIZES, Sneakers: SHOE_SIZES }

/** Ids come back as numbers, so they stay below 2^53. */
export const FIRST_ID = 1_700_000_000_100

interface Catalogue {
  retailers: Record<string, Retailer>
  categories: Category[]
}

/**
 * Ids are too large to count as array indexes, so the returned object keeps the order of the rows
 * when its values are listed.
 */
export function seedProducts({ retailers, categories }: Catalogue): Record<string, StoredProduct> {
  const products = [...rows, discontinued].map((row, index): [string, StoredProduct] => {
    // Without a price before reduction the current price stands in, which makes the discount 0.
    const [title, brand, retailerName, categoryName, piece, colour, price, msrp = price] = row
    // The cast hides a failed search: with a name that no retailer has, newProduct would fail on
    // reading the retailer.
    const retailer = Object.values(retailers).find(({ brandName }) => brandName === retailerName) as Retailer
    const path = categoryPath(categories, ({ name }) => name === categoryName)
    const product = newProduct({
      id: FIRST_ID + index,
      title,
      brand,
      retailer,
      path,
      piece,
      colour,
      price: cents(price),
      msrp: cents(msrp),
    })
    // Undefined for a category without sizes; the check below then stores no colour either.
    const categorySizes = sizes[categoryName]
    // Special commissions are spread over the calculated one, so only the fields they name change
    // and the currency stays. A single title starts out with a short link, the others with none.
    const stored: StoredProduct = {
      product: {
        ...product,
        commission: { ...product.commission, ...specialCommissions[title] },
        shortUrl: title === 'Court Sneaker' ? shortUrlOf(product.sku.canonicalUrl) : '',
      },
      categoryIds: path.map(category => category.id),
      attributes: categorySizes ? { Color: [capital(colour)], Size: categorySizes } : {},
      isDiscontinued: title === DISCONTINUED,
    }
    return [product.sku.skuProductId, stored]
  })
  return Object.fromEntries(products)
}

interface NewProduct {
  /**
   * The spu id is this plus 1,000,000, for example 1700000000100 and 1700001000100. Product ids
   * that span less than a million therefore never meet the spu ids.
   */
  id: number
  title: string
  brand: string
  /**
   * Its brandName becomes the site name and its domain the host of the product address.
   */
  retailer: Retailer
  /** From the outermost category to the product's own. */
  path: Category[]
  piece: Piece
  colour: ColourName
  /**
   * In cents, like msrp; the commission is worked out from this price and not from the one before
   * reduction.
   */
  price: Cents
  /**
   * Equal to the price when nothing is reduced.
   */
  msrp: Cents
  /** The last part of its address. */
  slug?: string
}

export function newProduct({
  id,
  title,
  brand,
  retailer,
  path,
  piece,
  colour,
  price,
  msrp,
  ...rest
}: NewProduct): Product {
  // With a path of one category, outer and inner are the same. An empty path is not allowed, as
  // both would be undefined.
  const [outer, inner] = [path[0] as Category, path.at(-1) as Category]
  // The title alone can repeat within a shop, and two products would then share an address; a slug
  // of their own keeps them apart.
  const slug = rest.slug ?? slugOf(title)
  const commission = commissionOf(retailer, price)
  // The discount is a whole percentage: 12900 instead of 16900 gives 24. It is only divided when
  // msrp is higher than the price, so a product at 0 gets 0 and not NaN.
  return {
    sku: {
      skuProductId: `${id}`,
      spuProductId: `${id + 1_000_000}`,
      skuId: `sku-${slug}`,
      spuId: `spu-${slug}`,
      title,
      brandName: brand,
      siteName: retailer.brandName,
      description: `${title} by ${brand} in ${colour}. Sold by ${retailer.brandName}.`,
      canonicalUrl: `https://${retailer.domain}/p/${slug}`,
      stdCateId: outer.id,
      stdSubCateId: inner.id,
      stdCateName: outer.name,
      stdSubCateName: inner.name,
      price: {
        price,
        msrp,
        discount: msrp > price ? Math.round((1 - price / msrp) * 100) : 0,
        symbol: commission.currencySymbol,
        currency: commission.currencyCode,
      },
      resource: { medias: [0, 1, 2].map(view => media(`${id}-${view}`, piece, colour, view)) },
    },
    commission,
    from: '',
    shortUrl: '',
    isCollect: false,
  }
}

/**
 * A run of other characters becomes one hyphen: 'Straight-Leg Jeans' gives 'straight-leg-jeans'.
 * Accented letters count as such characters too, so 'Élan' turns into '-lan'.
 */
export const slugOf = (title: string) => title.toLowerCase().replace(/\W+/g, '-')
/**
 * Rounds because a decimal price times 100 can miss the whole number by a tiny fraction.
 */
const cents = (dollars: number) => Math.round(dollars * 100)
export const capital = (word: string) => word.charAt(0).toUpperCase() + word.slice(1)

function media(id: string, piece: Piece, colour: ColourName, view: number): ProductMedia {
  // One drawing serves all four sizes; only the view tells the three pictures of a product apart.
  const url = drawn('product', { piece, colour, view })
  const picture: Picture = {
    '@type': typeUrl('quorvelin.api.media.Media.Image'),
    id,
    originalUrl: url,
    largeUrl: url,
    mediumUrl: url,
    smallUrl: url,
    ...productSize(piece),
  }
  // The first view is the default one, so a product has exactly one default picture.
  return { ...picture, detail: picture, text: '', isDefault: view === 0 }
}
