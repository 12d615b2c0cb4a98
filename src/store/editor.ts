import { createSlice } from '@reduxjs/toolkit'
import type { BioTemplate } from '@/types/template'
import { setters } from './setters'

const initialState = {
  myTemplateData: {} as { data?: BioTemplate[] },
  myTemplateDataDone: false,
  myTemplateDataError: false,
  havePublishTemplate: false,
  fetchingMyTemplateOptions: false,
  myTemplateDetail: {} as { data?: BioTemplate },
  myTemplateDetailDone: false,
  fetchingMyTemplateDetail: false,
  fetchingCreateMyTemplateDetail: false,
  fetchingSaveMyTemplateDetail: false,
  previewSwitch: false,
  showShare: false,
}

export const editorSlice = createSlice({
  name: 'Editor',
  initialState,
  reducers: {
    ...setters(initialState),
    cleanMyTemplateData(state) {
      state.myTemplateData = {}
      state.myTemplateDataDone = false
    },
    cleanMyTemplateDetail(state) {
      state.myTemplateDetail = {}
      state.myTemplateDetailDone = false
    },
  },
})

export const {
  cleanMyTemplateData,
  cleanMyTemplateDetail,
  setFetchingCreateMyTemplateDetail,
  setFetchingMyTemplateDetail,
  setFetchingMyTemplateOptions,
  setFetchingSaveMyTemplateDetail,
  setHavePublishTemplate,
  setMyTemplateData,
  setMyTemplateDataDone,
  setMyTemplateDataError,
  setMyTemplateDetail,
  setMyTemplateDetailDone,
  setPreviewSwitch,
  setShowShare,
} = editorSlice.actions
