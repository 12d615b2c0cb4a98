import { createSlice } from '@reduxjs/toolkit'
import { setters } from './setters'

// Screens that serve several flows read here which one they serve now.
// Values are compared as texts and stored on devices: their spelling stays.

const names = <Name extends string>(...list: Name[]) =>
  Object.fromEntries(list.map(name => [name, name])) as { [Key in Name]: Key }

export const EDITOR_STATUS_ENUM = names('EDITOR', 'PREVIEW')
export const TEMPLATE_LIST_POSITION_ENUM = names('ALL', 'MY')
export const EDITOR_PLATFORM_IN_ALL_ENUM = {
  PC: 'EDITOR_PLATFORM_IN_ALL_ENUM_PC',
  H5: 'EDITOR_PLATFORM_IN_ALL_ENUM_H5',
} as const
export const SEARCH_POSITION = names('ADD_PRODUCT_TO_POST', 'ADD_PRODUCT_TO_MASONRY')
export const SELECT_POST_POSITION = names('IG', 'TT')
export const SORTBY_POSITION = names(
  'RETAILERS_SORTBY',
  'SEARCH_SORTBY',
  'KELPA_STORE_SORTBY',
  'MY_SAVED_SORTBY',
  'KELPA_STORE_SEARCH_HISTORY_CATEGORY',
  'KELPA_STORE_SEARCH_RESULT_CATEGORY',
  'KELPA_STORE_SEARCH_RESULT',
  'PAYMENT_HISTORY_STATUS_SORTBY',
  'VISAUL_SEARCH_RESULT',
)
export const PRODUCT_EDIT_POSITION = names('FOR_BIO', 'FOR_REATILERS_SHOW', 'FOR_KELPA_STORE')
export const PRODUCT_EDIT_TYPE = names('FOR_EDIT', 'FOR_NO_EDIT', 'FOR_EDIT_AND_SAVE')
export const PRODUCT_FROM_POSITION = names('PRODUCT_POST', 'MASONARY')
export const CURRENT_POSITION = names('IS_ADD_POSTS', 'IS_ADD_PRODUCTS')
export const GO_BACK_WITH_ACTION_SHEET = names('PRODUCT_LIST_ACTION_SHEET')
export const PRODUCT_DETAIL_FROM = names(
  'KELPA_STORE',
  'KELPA_STORE_PRODUCT_DETAIL_RECOMMEND',
  'MY_SAVED',
  'MY_SAVED_PRODUCT_DETAIL_RECOMMEND',
  'KLEPA_STORE_SEARCH',
  'KELPA_STORE_SEARCH_PRODUCT_DETAIL_RECOMMEND',
  'KELPA_STORE_FLOOR',
  'KELPA_STORE_FLOOR_PRODUCT_DETAIL_RECOMMEND',
  'KELPA_STORE_FLOOR_SECOND',
  'KELPA_STORE_FLOOR_SECOND_PRODUCT_DETAIL_RECOMMEND',
)

// What products are looked for. Whoever leads to a list says so, and the list, its filters and its buttons go by it.
//
// `currentProductEditPosition`: for a creator's page, for the store or for a link. Each tab sets its own
//   (`prepareTab`), the editor, the lists to pick from and a shop set theirs for as long as they are open (`aimProducts`),
//   and so does a search by picture (`aimSearch`).
// `currentSearchPosition`: on a creator's page, for one post or for the shop. The buttons that add products set it. In the
//   store, after an edit and in a list that a link opens past those buttons it is the shop.
// `visualSearchFrom` of the camera's slice: where a search by picture began, from which `aimSearch` takes the other two.
//
// The parameter `from` of screens only says who has opened them.

const initialState = {
  editorPlatformPosition: 'EDITOR' as keyof typeof EDITOR_STATUS_ENUM,
  templateListPosition: 'ALL' as keyof typeof TEMPLATE_LIST_POSITION_ENUM,
  currentSortByPosition: 'SEARCH_SORTBY' as keyof typeof SORTBY_POSITION,
  currentSearchPosition: 'ADD_PRODUCT_TO_MASONRY' as keyof typeof SEARCH_POSITION,
  currentSelectPostPosition: null as keyof typeof SELECT_POST_POSITION | null,
  currentProductEditPosition: null as keyof typeof PRODUCT_EDIT_POSITION | null,
  currentProductEditType: null as keyof typeof PRODUCT_EDIT_TYPE | null,
  currentProductFromPosition: null as keyof typeof PRODUCT_FROM_POSITION | null,
  currentPosition: '' as '' | keyof typeof CURRENT_POSITION,
  currentGoBackActionSheet: null as keyof typeof GO_BACK_WITH_ACTION_SHEET | null,
}

const { setEditorPlatformPosition, ...otherSetters } = setters(initialState)

export const editorPositionSlice = createSlice({
  name: 'EditorPosition',
  initialState,
  reducers: { ...otherSetters, setCurrentEditorPlatformPosition: setEditorPlatformPosition },
})

export const {
  setCurrentEditorPlatformPosition,
  setCurrentGoBackActionSheet,
  setCurrentPosition,
  setCurrentProductEditPosition,
  setCurrentProductEditType,
  setCurrentProductFromPosition,
  setCurrentSearchPosition,
  setCurrentSelectPostPosition,
  setCurrentSortByPosition,
  setTemplateListPosition,
} = editorPositionSlice.actions
