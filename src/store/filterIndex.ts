import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { FilterSelection } from '@/types/filters'

const initialState = {
  /** What the filter screen shows as chosen, also while no list has been searched with it. */
  searchIndexParams: {
    attributes: [],
    categoryIds: [],
    discount: [],
    price: { min: 0, max: 0 },
    retailers: [],
    brands: [],
  } as FilterSelection,
}

/** Takes a value out of a list, or puts it at the end. */
function toggle<Value>(list: Value[], value: Value, isSame = (other: Value) => other === value) {
  const place = list.findIndex(isSame)
  if (place < 0) list.push(value)
  else list.splice(place, 1)
}

export const filterIndexSlice = createSlice({
  name: 'indexFilter',
  initialState,
  reducers: {
    resetFilterAllData(state) {
      state.searchIndexParams = initialState.searchIndexParams
    },
    changeFilters(state, { payload }: PayloadAction<Partial<FilterSelection>>) {
      Object.assign(state.searchIndexParams, payload)
    },
    toggleBrand({ searchIndexParams }, { payload: name }: PayloadAction<string>) {
      toggle(searchIndexParams.brands, name)
    },
    toggleRetailer({ searchIndexParams }, { payload: name }: PayloadAction<string>) {
      toggle(searchIndexParams.retailers, name)
    },
    toggleDiscount({ searchIndexParams }, { payload: range }: PayloadAction<{ min: number; max: number }>) {
      toggle(searchIndexParams.discount, range, ({ min }) => min === range.min)
    },
    toggleAttribute({ searchIndexParams }, { payload }: PayloadAction<{ key: string; value: string }>) {
      const { attributes } = searchIndexParams
      const group = attributes.find(({ key }) => key === payload.key)
      if (group) toggle(group.values, payload.value)
      else attributes.push({ key: payload.key, values: [payload.value] })
      searchIndexParams.attributes = attributes.filter(({ values }) => values.length)
    },
  },
})

export const { changeFilters, resetFilterAllData, toggleAttribute, toggleBrand, toggleDiscount, toggleRetailer } =
  filterIndexSlice.actions
