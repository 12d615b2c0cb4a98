import type { Account, World } from '../../world'
import { fillStore } from './catalogue'
import { fillAccounts } from './earnings'
import { fillShop } from './shop'

/** Makes a seeded world as large as a busy one: for trying lists, filters, sort orders and charts. */
export function fillUp(world: World) {
  const ana = world.accounts['u-ana'] as Account
  fillStore(world)
  fillShop(world, ana)
  fillAccounts(world, ana)
}
