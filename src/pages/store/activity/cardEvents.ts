import { getProductSecondExData } from '@/core/tracking/trackEventData'
import type { Product } from '@/types/product'
import type { ListExposureItem, TrackEvent } from '@/types/tracking'

// What a campaign's products report. Positions count from 1.

export interface CampaignTab {
  tab_name: string
  floor_title: string
  floor_id: string
}

const EVENTS = {
  open: 'products_list_click',
  heart: 'products_saved_click',
  add: 'products_addtobio_click',
  seen: 'products_list_expo',
}

export const cardEvent = (
  what: keyof typeof EVENTS,
  product: Product,
  index: number,
  place: CampaignTab,
): TrackEvent => ({
  eventName: EVENTS[what],
  spmCurr: `vavorudi.activity_list.${index + 1}`,
  eventData: { ...getProductSecondExData(product), pos: index + 1, ...place },
})

/** A campaign may show a product twice. */
export const cardKey = ({ sku }: Product, index: number) => sku.skuProductId + index

export const cardSeen = (product: Product, index: number, place: CampaignTab): ListExposureItem => ({
  ...cardEvent('seen', product, index, place),
  viewableItemKey: cardKey(product, index),
})
