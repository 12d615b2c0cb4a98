import { type AppDispatch, createAppAsyncThunk, type RootState } from '@/store/rootStore'
import type { Id } from '@/types/common'
import type { Product } from '@/types/product'
import { searchMySaved, searchMySavedLoadMore } from './search'
import { setHeart } from './setHeart'

// The hearts, by the places where they are tapped.

interface Tapped {
  item: Product
  index: number
}

/** Saves a product, or lets it go if it was saved. "My saved", where it is open, gets to know it. */
const turnHeart = (product: Product) => async (dispatch: AppDispatch, getState: () => RootState) => {
  const isDone = await dispatch(setHeart(product, !product.isCollect))
  const { fetchingKelpaStoreMySavedList, kelpaStoreMySavedListDone } = getState().kelpaStore
  if (isDone && (fetchingKelpaStoreMySavedList || kelpaStoreMySavedListDone)) void dispatch(searchMySaved())
}

const onCard = (name: string) =>
  createAppAsyncThunk(`KelpaStore/${name}`, ({ item }: Tapped, { dispatch }) => dispatch(turnHeart(item)))

export const favoritesForSearchList = onCard('favoritesForSearchList')
export const favoritesForFloor = onCard('favoritesForFloor')
export const favoritesForProductSecondList = onCard('favoritesForProductSecondList')
export const favoritesForSearchResultList = onCard('favoritesForSearchResultList')
export const favoritesForRecommendList = onCard('favoritesForRecommendList')

/** The cross of "My saved" takes its product out of that list, which stays where it is. */
export const deleteFavoritesForMySavedList = createAppAsyncThunk(
  'KelpaStore/deleteFavoritesForMySavedList',
  async ({ item }: Tapped, { dispatch, getState }) => {
    if (!(await dispatch(setHeart(item, false)))) return
    const { fetchingKelpaStoreMySavedList, kelpaStoreMySavedList } = getState().kelpaStore
    // what is on its way may count the product, wherever it stands
    if (fetchingKelpaStoreMySavedList) void dispatch(searchMySaved())
    else if (!kelpaStoreMySavedList.data?.length) void dispatch(searchMySavedLoadMore())
  },
)

/** A product's own page, which finds it under the key. */
const onPage = (name: string) =>
  createAppAsyncThunk(`KelpaStore/${name}`, async ({ key }: { key: Id }, { dispatch, getState }) => {
    const product = getState().kelpaStore.recommendMap[key]?.productItem.item
    if (product) await dispatch(turnHeart(product))
  })

export const favoritesForSearch = onPage('favoritesForSearch')
export const favoritesForFloorDetail = onPage('favoritesForFloorDetail')
export const favoritesForFloorDetailRecommend = onPage('favoritesForFloorDetailRecommend')
export const favoritesForFloorSecondDetail = onPage('favoritesForFloorSecondDetail')
export const favoritesForSearchResultProductDetail = onPage('favoritesForSearchResultProductDetail')
export const favoritesForSearchResultRecommendList = onPage('favoritesForSearchResultRecommendList')
export const favoritesForMySaved = onPage('favoritesForMySaved')
export const favoritesForRecommend = onPage('favoritesForRecommend')
