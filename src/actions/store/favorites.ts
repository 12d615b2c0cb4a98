import type { PRODUCT_DETAIL_FROM } from '@/store/editorPosition'
import { createAppAsyncThunk } from '@/store/rootStore'
import type { Id } from '@/types/common'
import type { Product } from '@/types/product'
import { searchMySaved } from './search'
import { setHeart } from './setHeart'

// The hearts, by the places where they are tapped.

interface Tapped {
  item: Product
  index: number
}

const onCard = (name: string) =>
  createAppAsyncThunk(`KelpaStore/${name}`, ({ item }: Tapped, { dispatch }) =>
    dispatch(setHeart(item, !item.isCollect)),
  )

export const favoritesForSearchList = onCard('favoritesForSearchList')
export const favoritesForFloor = onCard('favoritesForFloor')
export const favoritesForProductSecondList = onCard('favoritesForProductSecondList')
export const favoritesForSearchResultList = onCard('favoritesForSearchResultList')

export const deleteFavoritesForMySavedList = createAppAsyncThunk(
  'KelpaStore/deleteFavoritesForMySavedList',
  ({ item }: Tapped, { dispatch }) => dispatch(setHeart(item, false)),
)

/** A product's own page, which finds it under the key; above "My saved" that list gets what is newly saved. */
const onPage = (name: string, { aboveMySaved = false } = {}) =>
  createAppAsyncThunk(`KelpaStore/${name}`, async ({ key }: { key: Id }, { dispatch, getState }) => {
    const product = getState().kelpaStore.recommendMap[key]?.productItem.item
    if (!product) return
    const isSaved = await dispatch(setHeart(product, !product.isCollect))
    if (isSaved && aboveMySaved) void dispatch(searchMySaved())
  })

export const favoritesForSearch = onPage('favoritesForSearch')
export const favoritesForFloorDetail = onPage('favoritesForFloorDetail')
export const favoritesForFloorDetailRecommend = onPage('favoritesForFloorDetailRecommend')
export const favoritesForFloorSecondDetail = onPage('favoritesForFloorSecondDetail')
export const favoritesForSearchResultProductDetail = onPage('favoritesForSearchResultProductDetail')
export const favoritesForSearchResultRecommendList = onPage('favoritesForSearchResultRecommendList')
export const favoritesForMySaved = onPage('favoritesForMySaved', { aboveMySaved: true })
export const favoritesForRecommend = onPage('favoritesForRecommend', { aboveMySaved: true })

/** A card below a product's page; `from` tells where that page was opened. */
export const favoritesForRecommendList = createAppAsyncThunk(
  'KelpaStore/favoritesForRecommendList',
  async ({ item, from }: Tapped & { from: keyof typeof PRODUCT_DETAIL_FROM }, { dispatch }) => {
    const isSaved = await dispatch(setHeart(item, !item.isCollect))
    if (isSaved && from.startsWith('MY_SAVED')) void dispatch(searchMySaved())
  },
)
