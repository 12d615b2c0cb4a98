/*
 * Grows an account to 2000 shop entries, then cuts collections out of them, adds pages up to
 * twelve and saves products. The feed comes first because the collections are slices of it. A
 * fixed seed decides the mix, so moving a throw changes what follows.
 */
import type { FeedEntry, NewPost } from '@/types/feed'
import type { Product } from '@/types/product'
import { newId } from '../../newId'
import { newPostEntry, setProducts } from '../../shop'
import type { Account, World } from '../../world'
import { addPage } from '../pages'
import { contentOf, pictureOfPost } from '../shop'
import { type Chance, newChance } from './chance'

const ENTRIES = 2000
const PAGES = 12
const SAVED = 150
/** From here on no product stands in the shop by itself yet. */
const UNUSED = 100
/**
 * In milliseconds, to go with Date.now().
 */
const DAY = 24 * 3600 * 1000
/** Since when the shop has been filled. */
export const SHOP_DAYS = 3 * 365

const captions = [
  '',
  'New in',
  'Three ways to wear it',
  'What I packed for four days by the sea, and what I left at home',
  'Everybody asked about this one, so here it is: where I found it, how it fits, what I would take instead if it is sold out in your size, and why I keep coming back to it after two winters. Tell me which colour you would choose! 🧡',
]

/** Name and how many entries of the shop it holds. */
const collections: [name: string, entries: number][] = [
  ['Everything under $50 that I would buy again', 400],
  ['Wedding guests', 90],
  ['Work', 45],
  ['Holidays', 31],
  ['Winter coats', 30],
  ['For him', 11],
  ['Lips', 1],
  ['Ideas', 0],
]

const pages = ['Spring', 'Summer', 'Autumn', 'Winter', 'Holidays', 'Weddings', 'Work', 'Gifts', 'Sale', 'Archive']

/** Years of posts and finds, behind those that the account starts with. */
export function fillShop(world: World, ana: Account) {
  const chance = newChance(23)
  const products = Object.values(world.products).map(({ product }) => product)
  const firstDay = Date.now() - SHOP_DAYS * DAY
  const newest = Date.now() - (ana.feed.length + 1) * 3 * DAY
  // With 10 entries there already, the new ones start 33 days ago and follow about 12.8 hours
  // apart, each older than the one before. Filling the visits relies on this order.
  const step = (newest - firstDay) / (ENTRIES - ana.feed.length)

  for (let number = 0; ana.feed.length < ENTRIES; number++) {
    // The index grows with posts as well, so no product is entered twice here. The world must
    // already hold about UNUSED + ENTRIES products, or data stays undefined.
    const entry: FeedEntry = chance.happens(0.25)
      ? { id: newId('entry'), type: 'Product', isTop: false, data: products[UNUSED + number] as Product }
      : newPostEntry(newPost(number, chance))
    if (entry.type === 'Post') {
      // About one post in a hundred asks for 60 products. Repeated picks are dropped, so a post
      // can end up with fewer than count.
      const count = chance.pick([0, 1, 1, 2, 2, 3, 4, 6, 9, chance.happens(0.1) ? 60 : 1])
      setProducts(entry.data, [...new Set(Array.from({ length: count }, () => chance.pick(products)))])
      entry.data.metadata.createdTime = new Date(newest - number * step).toISOString()
    }
    ana.feed.push(entry)
  }

  for (const [name, length] of collections) {
    // The latest start still leaves room for the whole slice: 400 entries begin at 1600 at most.
    const start = chance.between(0, ENTRIES - length)
    const contents = ana.feed.slice(start, start + length).map(entry => contentOf(entry))
    ana.collections.push({ id: newId('collection'), name, contents })
  }
  // Two pages beforehand leave room for all ten names. The length is read once, before the loop
  // adds pages.
  for (const name of pages.slice(0, PAGES - ana.templates.length)) {
    const style = chance.pick(['module3', 'module6', 'module7'] as const)
    addPage(ana, { style, texts: { name, introduction: chance.pick(captions), shopTitle: name } })
  }
  const saved = Array.from({ length: SAVED }, () => chance.pick(products).sku.skuProductId)
  ana.savedProducts = [...new Set([...ana.savedProducts, ...saved])]
}

function newPost(number: number, chance: Chance): NewPost {
  const post = pictureOfPost(number, chance.pick(captions), chance.happens(0.2))
  return { ...post, from: chance.pick(['PostFromKelpa', 'PostFromInstagram', 'PostFromTikTok']) }
}
