/*
 * Builds the retailers that products refer to, keyed by an id made from the name. Two short
 * tables, one paying a percentage and one a fixed amount per customer, go through the same
 * builder, which fills in the remaining fields. Product rows find their retailer by its name, so
 * renaming one here means renaming it there.
 */
import type { RateRow, Retailer } from '@/types/product'

/** Name, domain, percent of the price. */
const byRate: [name: string, domain: string, rate: number][] = [
  ['Acme Shoes', 'acmeshoes.example', 8],
  ['Birch & Vale', 'birchandvale.example', 10],
  ['Cobalt Row', 'cobaltrow.example', 7.5],
  ['Delphine', 'delphine.example', 12],
  ['Everly Atelier', 'everly.example', 15],
  ['Fable Beauty', 'fablebeauty.example', 20],
  ['Greyfriars', 'greyfriars.example', 9],
  ['Harbour Lane', 'harbourlane.example', 6],
  ['Ivy & Oak Street', 'ivyandoak.example', 5],
  ['Juno Lip Bar', 'junolipbar.example', 18],
  ['Kindred Goods', 'kindredgoods.example', 4],
  ['Lumen Beauty', 'lumenbeauty.example', 14],
  ['Marlow', 'marlow.example', 11],
  ['Nordhus', 'nordhus.example', 3.5],
  ['Opal Street', 'opalstreet.example', 13],
  ['Pocket Press', 'pocketpress.example', 0],
  ['Quill & Thread', 'quillandthread.example', 16],
]

/** Name, domain, dollars for each customer. */
const byAmount: [name: string, domain: string, amount: number][] = [
  ['Bolt Bank', 'boltbank.example', 5],
  ['Tandem Insurance', 'tandeminsurance.example', 30],
  ['Zest Mobile', 'zestmobile.example', 12],
]

/**
 * The order matters: a retailer gets the first few of these, and the standard condition names the
 * first one.
 */
const COUNTRIES = ['United States', 'Canada', 'United Kingdom', 'Australia']

const longConditions: RateRow[] = [
  { rate: '8%', condition: 'Full-price shoes', country: 'United States,Canada' },
  {
    rate: '5%',
    condition:
      'Shoes on sale, limited editions and everything that is ordered with a student or staff discount. Orders with more than three pairs of the same model count as one.',
    country: COUNTRIES.join(','),
  },
  { rate: '2%', condition: 'Laces, socks and care products', country: 'United States' },
]

/**
 * ' & ' is one run of other characters and becomes a single hyphen: 'A & B' gives 'r-a-b'.
 */
const idOf = (name: string) => `r-${name.toLowerCase().replace(/\W+/g, '-')}`

export function newRetailer(
  name: string,
  domain: string,
  method: Retailer['method'],
  rate: number,
  currencySymbol = '$',
): Retailer {
  // Only the text of the condition carries the unit, '7.5%' or '$5'; the two rate fields below
  // hold the bare number.
  const unit = method === 'Percentage' ? `${rate}%` : `${currencySymbol}${rate}`
  // The length of the name spreads the countries: 10 letters give 1 + 10 % 4, so three of the
  // four.
  return {
    id: idOf(name),
    brandName: name,
    domain,
    link: `https://${domain}/`,
    method,
    currencySymbol,
    displayCommissionRate: `${rate}`,
    maxCommissionRate: `${rate}`,
    priority: 'LevelDefault',
    isTop: name === 'Bolt Bank' || name === 'Acme Shoes',
    country: COUNTRIES.slice(0, 1 + (name.length % COUNTRIES.length)),
    detail: [{ rate: unit, condition: 'Every order', country: COUNTRIES[0] as string }],
    lockDescription: '45 days',
    metadata: { updatedTime: '2026-01-12T09:00:00.000Z' },
  }
}

export function seedRetailers(): Record<string, Retailer> {
  const retailers = [
    ...byRate.map(([name, domain, rate]) => newRetailer(name, domain, 'Percentage', rate)),
    ...byAmount.map(([name, domain, amount]) => newRetailer(name, domain, 'Amount', amount)),
  ]
  // Goes by position: the first row of the percentage table gets the long conditions and two
  // countries more, so a row put before it would take them over.
  Object.assign(retailers[0] as Retailer, { detail: longConditions, country: [...COUNTRIES, 'New Zealand', 'Ireland'] })
  // Names that lead to the same id would overwrite each other, and the later one would stay.
  return Object.fromEntries(retailers.map(entry => [entry.id, entry]))
}
