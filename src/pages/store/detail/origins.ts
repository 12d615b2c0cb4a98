import {
  favoritesForFloorDetail,
  favoritesForFloorDetailRecommend,
  favoritesForFloorSecondDetail,
  favoritesForMySaved,
  favoritesForRecommend,
  favoritesForSearch,
  favoritesForSearchResultProductDetail,
  favoritesForSearchResultRecommendList,
} from '@/actions/store/favorites'
import type { OpenedProduct } from '@/store/kelpaStore'

type Origin = OpenedProduct['from']

interface Ways {
  /** What the heart of the page does. */
  heart: typeof favoritesForSearch
  /** Where products say they come from that are opened on the page. */
  next: Origin
}

/** By the list that a product's page was opened from. */
const WAYS: Record<Origin, Ways> = {
  KELPA_STORE: { heart: favoritesForSearch, next: 'KELPA_STORE_PRODUCT_DETAIL_RECOMMEND' },
  KELPA_STORE_PRODUCT_DETAIL_RECOMMEND: { heart: favoritesForSearch, next: 'KELPA_STORE_PRODUCT_DETAIL_RECOMMEND' },
  MY_SAVED: { heart: favoritesForMySaved, next: 'MY_SAVED_PRODUCT_DETAIL_RECOMMEND' },
  MY_SAVED_PRODUCT_DETAIL_RECOMMEND: { heart: favoritesForRecommend, next: 'MY_SAVED_PRODUCT_DETAIL_RECOMMEND' },
  KLEPA_STORE_SEARCH: {
    heart: favoritesForSearchResultProductDetail,
    next: 'KELPA_STORE_SEARCH_PRODUCT_DETAIL_RECOMMEND',
  },
  KELPA_STORE_SEARCH_PRODUCT_DETAIL_RECOMMEND: {
    heart: favoritesForSearchResultRecommendList,
    next: 'KELPA_STORE_SEARCH_PRODUCT_DETAIL_RECOMMEND',
  },
  KELPA_STORE_FLOOR: { heart: favoritesForFloorDetail, next: 'KELPA_STORE_FLOOR_PRODUCT_DETAIL_RECOMMEND' },
  KELPA_STORE_FLOOR_PRODUCT_DETAIL_RECOMMEND: {
    heart: favoritesForFloorDetailRecommend,
    next: 'KELPA_STORE_FLOOR_PRODUCT_DETAIL_RECOMMEND',
  },
  KELPA_STORE_FLOOR_SECOND: {
    heart: favoritesForFloorSecondDetail,
    next: 'KELPA_STORE_FLOOR_SECOND_PRODUCT_DETAIL_RECOMMEND',
  },
  KELPA_STORE_FLOOR_SECOND_PRODUCT_DETAIL_RECOMMEND: {
    heart: favoritesForFloorSecondDetail,
    next: 'KELPA_STORE_FLOOR_SECOND_PRODUCT_DETAIL_RECOMMEND',
  },
}

export const waysFrom = (origin: Origin) => WAYS[origin]
