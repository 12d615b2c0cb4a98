import { createSlice } from '@reduxjs/toolkit'
import type { Category } from '@/types/product'
import { setters } from './setters'

const initialState = {
  /** The tree to choose from. */
  categoryList: [] as Category[],
  fetchingCategoryList: false,
  categoryListError: false,
  /** What is chosen on each level, from the top: one category, on the last level any number. */
  categorySelectTree: [] as Pick<Category, 'id'>[][],
}

export const filterCategorySlice = createSlice({
  name: 'filterCategory',
  initialState,
  reducers: setters(initialState),
})

export const { setCategoryList, setCategoryListError, setCategorySelectTree, setFetchingCategoryList } =
  filterCategorySlice.actions
