/*
 * Makes the floors of the store, the tabs of its activities and the floors for retailers. Products
 * are chosen by category and retailers by brand name, so both have to be seeded before these
 * functions run. Floors carry whole products and retailers, whereas activities hold only product
 * ids. A floor or banner with the link type "LinkTypeActivity" names a key of the record from
 * seedActivities, so "act1" and "act3" must stay the same in both places.
 */
import type { Id } from '@/types/common'
import type { RetailerCollectionEntry, RetailerFloor, StoreFloor } from '@/types/floors'
import type { Retailer } from '@/types/product'
import { HERE } from '../http/addresses'
import { drawn } from '../pictures/drawings'
import type { Piece } from '../pictures/products'
import type { ColourName } from '../pictures/svg'
import { typeUrl } from '../typeUrl'
import type { StoredProduct, World } from '../world'

type Products = Record<Id, StoredProduct>

/**
 * Leaves out discontinued products before testing the rest, so callers that cut the list don't
 * lose places to them.
 */
const idsIn = (products: Products, isMeant: (stored: StoredProduct) => boolean) =>
  Object.keys(products).filter(id => !products[id]?.isDiscontinued && isMeant(products[id] as StoredProduct))

/**
 * The match is exact and looks at stdCateName alone, so "Shoes" doesn't find a product whose value
 * there is "Sneakers".
 */
const isIn = (category: string) => (stored: StoredProduct) => stored.product.sku.stdCateName === category

export function seedStoreFloors(products: Products): StoreFloor[] {
  // Takes the first five matches at most. A category with fewer gives a shorter strip, and one
  // with none gives an empty list.
  const strip = (isMeant: (stored: StoredProduct) => boolean) =>
    idsIn(products, isMeant)
      .slice(0, 5)
      .flatMap(id => (products[id] ? [{ data: products[id].product }] : []))

  // The first floor has banners, the second and fourth have products, and the third has neither.
  return [
    {
      id: 'floor-1',
      type: 'BannerType1',
      title: '',
      link: '',
      linkType: '',
      banners: [
        {
          image: drawn('banner', {
            title: 'The shoe sale',
            subtitle: 'Up to 25% off',
            piece: 'runner',
            colour: 'sky',
          }),
          title: 'Sale',
          link: 'act1',
          linkType: 'LinkTypeActivity',
        },
        {
          image: drawn('banner', {
            title: 'How it works',
            subtitle: 'Share, sell, earn',
            piece: 'tote',
            colour: 'rose',
          }),
          title: 'How it works',
          link: `${HERE}/pages/campaign/how-it-works`,
          linkType: 'LinkTypeH5',
        },
      ],
    },
    {
      id: 'floor-2',
      type: 'BannerType2',
      title: 'New this week',
      link: 'act3',
      linkType: 'LinkTypeActivity',
      products: strip(isIn('Women')),
    },
    { id: 'floor-3', type: 'BannerType9', title: 'Not for this version', link: 'act1', linkType: 'LinkTypeActivity' },
    {
      id: 'floor-4',
      type: 'BannerType3',
      title: 'Lips we love',
      link: `${HERE}/pages/campaign/lips`,
      linkType: 'LinkTypeH5',
      products: strip(isIn('Beauty')),
    },
  ]
}

/** "act1" has a full, a short and an empty tab, "act2" has none. "act3" goes on from a floor of the store. */
export function seedActivities(products: Products): World['activities'] {
  const shoes = idsIn(products, isIn('Shoes'))
  const bags = idsIn(products, isIn('Bags'))
  // Goes round the ids until the length is reached, so a tab can hold the same product several
  // times: with four shoes, the 33rd entry is the first shoe again. With no ids the index is NaN,
  // and the filter turns the undefined entries into an empty tab.
  const repeated = (ids: Id[], length: number) =>
    Array.from({ length }, (_, index) => ids[index % ids.length]).filter(id => id !== undefined)

  return {
    act1: [
      { id: 'act1-shoes', title: 'Shoes', productIds: repeated(shoes, 33) },
      { id: 'act1-bags', title: 'Bags', productIds: repeated(bags, 16) },
      { id: 'act1-gifts', title: 'Gifts', productIds: [] },
    ],
    act2: [],
    act3: [
      { id: 'act3-clothing', title: 'Clothing', productIds: idsIn(products, isIn('Women')) },
      { id: 'act3-beauty', title: 'Beauty', productIds: idsIn(products, isIn('Beauty')) },
    ],
  }
}

export function seedRetailerFloors(retailers: Record<Id, Retailer>): RetailerFloor[] {
  // The cast hides a missing retailer. Every name used below must be the exact brandName of a
  // seeded one: a slide would throw on reading its link, and an entry would go out without data.
  const named = (name: string) => Object.values(retailers).find(({ brandName }) => brandName === name) as Retailer

  const collection = (templateType: string, title: string, entries: RetailerCollectionEntry[]): RetailerFloor => {
    const type = typeUrl('quorvelin.kelpa.v2.banner.BannerResource.RetailerCollection')
    return { templateType, data: { resources: [{ '@type': type, title, retailers: entries }] } }
  }
  // Ranks start at 1, so callers add one to the index. Description and code are empty strings when
  // left out, not missing.
  const entry = (name: string, rank: number, picture: string, description = '', promotionCode = '') => ({
    rank,
    picture,
    description,
    promotionCode,
    data: named(name),
  })
  // The landing picture repeats the slide's drawing in the form of a page. Without more to show it
  // is an empty string.
  const slide = (
    name: string,
    title: string,
    subtitle: string,
    piece: Piece,
    colour: ColourName,
    hasMore: boolean,
  ) => ({
    '@type': typeUrl('quorvelin.kelpa.v2.banner.BannerResource.SubBanner'),
    image: drawn('banner', { title, subtitle, piece, colour, form: 'strip' }),
    link: named(name).link,
    landingPic: hasMore ? drawn('banner', { title, subtitle, piece, colour, form: 'page' }) : '',
  })
  // Draws the same campaigns in either form and numbers them in the order of the table. The ranks
  // are set before the caller reverses the tall ones, so those arrive as 3, 2, 1. Reversing is
  // done on the new array from map and leaves the table as it is.
  const campaign = (form: 'card' | 'tall') =>
    campaigns.map(({ name, title, subtitle, piece, colour, description, code }, index) =>
      entry(name, index + 1, drawn('banner', { title, subtitle, piece, colour, form }), description, code),
    )

  return [
    {
      templateType: 'AppRetailerBanner',
      data: {
        resources: [
          slide('Acme Shoes', 'Sneaker week', '8% with Acme Shoes', 'sneaker', 'sky', true),
          slide('Fable Beauty', 'The lip bar', '20% with Fable Beauty', 'lipstick', 'blush', false),
        ],
      },
    },
    collection(
      'AppRetailerTemplate1',
      'Recommended for you',
      ['Acme Shoes', 'Everly Atelier', 'Fable Beauty', 'Greyfriars', 'Juno Lip Bar', 'Marlow', 'Opal Street'].map(
        (name, index) => entry(name, index + 1, drawn('logo', { name })),
      ),
    ),
    collection('AppRetailerTemplate2', 'Codes for your followers', campaign('card')),
    collection('AppRetailerTemplate3', 'Campaigns of the month', campaign('tall').reverse()),
  ]
}

/**
 * Read only when seedRetailerFloors runs, by which time the module has loaded, so it can stand
 * below its use. An empty code means that the campaign has none.
 */
const campaigns: {
  name: string
  title: string
  subtitle: string
  piece: Piece
  colour: ColourName
  description: string
  code: string
}[] = [
  {
    name: 'Everly Atelier',
    title: 'Slow summer',
    subtitle: 'Linen, cut to last',
    piece: 'maxiDress',
    colour: 'sage',
    description: 'Dresses in washed linen. Your followers take 15% off their first order with this code.',
    code: 'SLOW15',
  },
  {
    name: 'Greyfriars',
    title: 'Made by hand',
    subtitle: 'Bags for years',
    piece: 'crossbody',
    colour: 'camel',
    description: 'Every bag comes from one workshop and can be sent back there for repair.',
    code: 'HANDMADE',
  },
  {
    name: 'Juno Lip Bar',
    title: 'Shine on',
    subtitle: 'Six new lip oils',
    piece: 'gloss',
    colour: 'berry',
    description: 'The new shades are out. No code needed: the price is cut for everybody this month.',
    code: '',
  },
]
