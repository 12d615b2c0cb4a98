/*
 * Builds the tracking events for floors and products as plain objects, and leaves sending them to
 * the callers. Clicks and exposures share floorData and the two spm prefixes, so both describe a
 * floor or a position alike.
 */
import { getProductHomeData } from '@/core/tracking/trackEventData'
import type { NumberedFloor } from '@/store/kelpaStore'
import type { Product } from '@/types/product'
import type { ListExposureItem, TrackEvent } from '@/types/tracking'

// What the store's home reports. Positions count from 1.

const FLOOR = 'vavorudi.products_home.floor.'
const FEED = 'vavorudi.products_home.feeds.'

const floorData = ({ id, title, type, floorIndex }: NumberedFloor) => ({
  floor_id: id,
  floor_position: floorIndex + 1,
  floor_title: title,
  floor_templatetype: type,
})

/**
 * The default applies only when details are left out; an object passed in must bring its own
 * click_type.
 */
export const floorClick = (floor: NumberedFloor, details: object = { click_type: 0 }): TrackEvent => ({
  eventName: 'products_floor_click',
  spmCurr: `${FLOOR}${floor.floorIndex + 1}`,
  eventData: { ...floorData(floor), ...details },
})

const EVENTS = { open: 'products_feeds_click', heart: 'products_saved_click', add: 'products_addtobio_click' }

/** A tap on a product of the feed, or of a floor. */
export function productClick(
  tap: keyof typeof EVENTS,
  product: Product,
  index: number,
  floor?: NumberedFloor,
): TrackEvent {
  const sku = getProductHomeData(product, index + 1)
  // An opened card with index 4 on the floor with floorIndex 2 gives an spm ending in floor.3,
  // while its sku data carries position 5. Without a floor the spm ends in feeds.5.
  if (floor && tap === 'open') return floorClick(floor, { click_type: 1, sku })
  if (tap === 'open') return { eventName: EVENTS.open, spmCurr: `${FEED}${index + 1}`, eventData: sku }
  // Hearts and adds use the feed's spm even on a floor; click_type 0 and the floor entry tell the
  // two apart. Spreading an undefined floor adds nothing.
  return {
    eventName: EVENTS[tap],
    spmCurr: `${FEED}${index + 1}`,
    eventData: { sku, click_type: floor ? 0 : 1, ...(floor && { floor: floorData(floor) }) },
  }
}

export const floorSeen = (floor: NumberedFloor): ListExposureItem => ({
  viewableItemKey: floor.id,
  eventName: 'products_floor_expo',
  spmCurr: `${FLOOR}${floor.floorIndex + 1}`,
  eventData: floorData(floor),
})

export const productSeen = (product: Product, index: number): ListExposureItem => ({
  viewableItemKey: product.sku.skuProductId,
  eventName: 'products_feeds_expo',
  spmCurr: `${FEED}${index + 1}`,
  eventData: getProductHomeData(product, index + 1),
})
