import { Refusal } from '../http/refusals'
import { clipFiles } from '../videos/clips'
import type { Account, World } from '../world'
import { seedAccounts } from './accounts'
import { seedCategories } from './categories'
import { fillAnnasAccounts } from './earnings'
import { seedActivities, seedRetailerFloors, seedStoreFloors } from './floors'
import { fillUp } from './full/fillUp'
import { seedLessons } from './lessons'
import { addAnnasPages, addOliviasPages } from './pages'
import { seedProducts } from './products'
import { annasReferral, seedReferralProgram } from './referral'
import { seedRetailers } from './retailers'
import { fillAnnasShop } from './shop'
import { mediaOf } from './socialMedia'

const seeds = {
  /** The same accounts, but nobody owns anything and there is nothing to browse. */
  empty: () => {},
  default: fill,
  /** Thousands of everything, most of it Anna's. */
  full: (world: World) => {
    fill(world)
    fillUp(world)
  },
}
export type SeedName = keyof typeof seeds

export function seedWorld(seed: SeedName = 'default'): World {
  if (!Object.hasOwn(seeds, seed))
    throw new Refusal(3, `There is no seed "${seed}", only ${Object.keys(seeds).join(', ')}.`)
  const world: World = {
    version: { name: '1.8.0', forceUpdate: false },
    accounts: seedAccounts(),
    logins: { tokens: {}, rules: {} },
    mails: [],
    provenEmails: {},
    mailLinks: {},
    files: new Map(clipFiles),
    categories: [],
    retailers: {},
    products: {},
    storeFloors: [],
    retailerFloors: [],
    activities: {},
    lessons: [],
    referral: seedReferralProgram(),
  }
  seeds[seed](world)
  return world
}

function fill(world: World) {
  const categories = seedCategories()
  const retailers = seedRetailers()
  const products = seedProducts({ categories, retailers })
  Object.assign(world, {
    categories,
    retailers,
    products,
    storeFloors: seedStoreFloors(products),
    retailerFloors: seedRetailerFloors(retailers),
    activities: seedActivities(products),
    lessons: seedLessons(),
  })

  const { 'u-ana': ana, 'u-old': olivia } = world.accounts as Record<'u-ana' | 'u-old', Account>
  fillAnnasShop(world, ana)
  fillAnnasAccounts(world, ana)
  addAnnasPages(ana)
  ana.socialMedia.Instagram = mediaOf('Instagram')
  ana.referral = annasReferral()
  addOliviasPages(olivia)
}
