import { type LoadedList, loadList } from '@/actions/loadList'
import { _get } from '@/core/client/client'
import { prefetchPictures } from '@/platform/views/prefetchPictures'
import {
  setFetchingFloorList,
  setFetchingKelpaStoreCategoryList,
  setFloorList,
  setHasFloor,
  setKelpaStoreCategoryList,
  setKelpaStoreCategoryListDone,
  setKelpaStoreCategoryListError,
  setWaterfullRule,
} from '@/store/kelpaStore'
import { type AppDispatch, createAppAsyncThunk, type RootState } from '@/store/rootStore'
import type { Page } from '@/types/common'
import type { StoreFloor } from '@/types/floors'
import type { Category } from '@/types/product'
import { storeFloor } from '@/utils/answers/floors'
import { pageOf } from '@/utils/answers/page'
import { category } from '@/utils/answers/product'
import { RequestError } from '@/utils/RequestError'
import { listOf, maybe, recordOf, text } from '@/utils/read'

const categories = recordOf<{ data?: Category[] }>({ data: maybe(listOf(category)) })
const feedRule = recordOf({ title: text })

const categoryList: LoadedList<{ data: Category[] }> = {
  name: 'kelpaStore/kelpaStoreCategoryList',
  busy: setFetchingKelpaStoreCategoryList,
  failed: setKelpaStoreCategoryListError,
  store: answer => [setKelpaStoreCategoryList(answer), setKelpaStoreCategoryListDone(true)],
}

/** Loads the store's categories. */
export const getKelpaStoreCategory = createAppAsyncThunk(
  'KelpaStore/getKelpaStoreCategory',
  (_: undefined, { dispatch }) => {
    const query = { size: 1000, start: 0, status: 'True', hideEmpty: 1 }
    const ask = async () => {
      const answer = await _get({ apiUrl: '/kelpa/v2/categories', data: query }, categories)
      if (!answer.data) throw new RequestError('The categories are missing')
      return { ...answer, data: answer.data }
    }
    return dispatch(loadList(categoryList, ask))
  },
)

/** Home asks for them at the start, when there may be no connection yet. */
export const getLostCategories = (dispatch: AppDispatch, getState: () => RootState) => {
  if (getState().kelpaStore.kelpaStoreCategoryListError) void dispatch(getKelpaStoreCategory())
}

const floorList: LoadedList<Page<StoreFloor>> = {
  name: 'kelpaStore/floorList',
  busy: setFetchingFloorList,
  store({ data: floors }) {
    const banners = floors.flatMap(({ type, banners = [] }) => (type === 'BannerType1' ? banners : []))
    prefetchPictures(banners.map(({ image }) => image).filter(Boolean))
    return [
      setHasFloor(floors.length > 0),
      setFloorList({ data: floors.map((floor, floorIndex) => ({ ...floor, floorType: 'floor', floorIndex })) }),
    ]
  },
}

export const getFloorDataList = createAppAsyncThunk('KelpaStore/getFloorDataList', (_: undefined, { dispatch }) =>
  dispatch(loadList(floorList, () => _get({ apiUrl: '/kelpa/v1/banner/banners' }, pageOf(storeFloor)))),
)

export const getWaterfullTitleRule = createAppAsyncThunk(
  'KelpaStore/getWaterfullTitleRule',
  async (_: undefined, { dispatch }) => {
    const request = { apiUrl: '/kelpa/v1/banner/feeds/rule', data: { isRule: false } }
    dispatch(setWaterfullRule(await _get(request, feedRule)))
  },
)
