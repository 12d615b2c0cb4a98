import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { Id } from '@/types/common'
import type { BioTemplate, TemplateDescriptor, TemplateNode, TemplateStyle } from '@/types/template'
import { builtInTemplates, pickAllTemplateListWithoutH5 } from '@/utils/template/templateRegistry'
import { setters } from './setters'

const initialState = {
  /** The last list as the service sent it. */
  myTemplateData: {} as { data?: BioTemplate[] },
  myTemplateDataDone: false,
  myTemplateDataError: false,
  havePublishTemplate: false,
  fetchingMyTemplateOptions: false,

  /** The open page; whoever changes it replaces it whole. */
  myTemplateDetail: {} as { data?: BioTemplate },
  myTemplateDetailDone: false,
  myTemplateDetailError: false,
  fetchingMyTemplateDetail: false,
  fetchingSaveMyTemplateDetail: false,
  fetchingCreateMyTemplateDetail: false,
  /** Trees that the service has not taken yet, by the ids of their pages, with the time of the edit. */
  unsavedTrees: {} as Record<Id, { tree?: TemplateNode[]; time: number }>,

  /** The built-in templates by their keys, and those that are offered. */
  allTemplateData: {} as Record<string, TemplateDescriptor>,
  allTemplateList: [] as TemplateDescriptor[],
  /** The built-in that the picker shows, counted from 1. */
  expoSwiperIndex: 1,
  expoSwiperName: 'Module7',

  /** The style whose placeholder stands in while a page opens. */
  skeletonModuleType: '' as TemplateStyle | '',
  anySheetsClicked: false,
  previewSwitch: false,
  showShare: false,
}

export const editorSlice = createSlice({
  name: 'Editor',
  initialState,
  reducers: {
    ...setters(initialState),
    setMyTemplateData(state, action: PayloadAction<{ data?: BioTemplate[] }>) {
      state.myTemplateData = action.payload
      state.myTemplateDataDone = true
    },
    cleanMyTemplateData(state) {
      state.myTemplateData = {}
      state.myTemplateDataDone = false
      state.myTemplateDataError = false
      state.havePublishTemplate = false
    },
    setMyTemplateDetail(state, action: PayloadAction<{ data?: BioTemplate }>) {
      state.myTemplateDetail = action.payload
      state.myTemplateDetailDone = true
    },
    cleanMyTemplateDetail(state) {
      state.myTemplateDetail = {}
      state.myTemplateDetailDone = false
      state.unsavedTrees = {}
    },
    addUnsavedTree(state, { payload }: PayloadAction<{ id: Id; tree?: TemplateNode[]; time: number }>) {
      const { id, ...unsaved } = payload
      state.unsavedTrees[id] = unsaved
    },
    removeUnsavedTree(state, { payload }: PayloadAction<Id>) {
      delete state.unsavedTrees[payload]
    },
    /** Fills the built-in templates once: their nodes keep their ids. */
    initAllTemplateData(state) {
      if (Object.keys(state.allTemplateData).length > 0) return
      state.allTemplateData = builtInTemplates()
      state.allTemplateList = pickAllTemplateListWithoutH5(state.allTemplateData)
    },
    setAnyOneSheetStatus(state, action: PayloadAction<boolean>) {
      state.anySheetsClicked = action.payload
    },
  },
})

export const {
  addUnsavedTree,
  cleanMyTemplateData,
  cleanMyTemplateDetail,
  initAllTemplateData,
  removeUnsavedTree,
  setAnyOneSheetStatus,
  setExpoSwiperIndex,
  setExpoSwiperName,
  setFetchingCreateMyTemplateDetail,
  setFetchingMyTemplateDetail,
  setFetchingMyTemplateOptions,
  setFetchingSaveMyTemplateDetail,
  setHavePublishTemplate,
  setMyTemplateData,
  setMyTemplateDataError,
  setMyTemplateDetail,
  setMyTemplateDetailError,
  setPreviewSwitch,
  setShowShare,
  setSkeletonModuleType,
  setUnsavedTrees,
} = editorSlice.actions
