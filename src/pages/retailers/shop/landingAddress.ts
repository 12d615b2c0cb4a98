import { setting } from '@/core/setting'
import type { RootState } from '@/store/rootStore'
import { creatorId } from '@/store/userInfo'

/** The way into the chosen retailer's shop that the creator earns by; empty without a retailer or a creator. */
export function landingAddress(state: RootState) {
  const link = state.retailers.currentSelectRetailer.item?.link
  const creator = creatorId(state)
  if (!link || !creator) return ''
  return `${setting('RETAILERS_HOST')}/p?originalUrl=${encodeURIComponent(link)}&creatorId=${creator}&source=Retailer`
}
