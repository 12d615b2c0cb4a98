import type { FlashListRef } from '@shopify/flash-list'

type List = Pick<FlashListRef<unknown>, 'getScrollableNode'>

/** Phones go by where the rows stand. */
export function orderRows(_: List | null) {}
