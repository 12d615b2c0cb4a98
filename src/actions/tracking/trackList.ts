import type { AppDispatch, RootState } from '@/store/rootStore'
import { addListTrackPending } from '@/store/trackUtil'
import type { ListExposureItem } from '@/types/tracking'

interface ShownRows {
  path: 'retailers' | 'productList' | 'Product' | 'productSecond' | 'ProductListSheetList' | 'Disciple'
  data: ListExposureItem[]
}

/** Queues the rows that a list has just shown, each once until `resetListTrackMapAndPending`. */
export const setListTrackMap =
  ({ path, data }: ShownRows) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    const { retailersList, searchParams, searchRetailersListQuery } = getState().retailers
    const search = path === 'retailers' && {
      keyword: searchRetailersListQuery ?? '',
      sort: searchParams?.sort ?? '',
      resnum: retailersList?.pagination?.total ?? 0,
    }
    const rows = search ? data.map(row => ({ ...row, eventData: { ...row.eventData, ...search } })) : data
    dispatch(addListTrackPending(rows))
  }
