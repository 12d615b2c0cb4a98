import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { Id } from '@/types/common'
import type { BioTemplate, TemplateDescriptor, TemplateNode, TemplateStyle } from '@/types/template'
import { builtInTemplates, pickAllTemplateListWithoutH5 } from '@/utils/template/templateRegistry'
import { setters } from './setters'
import { isSignedIn, type LoginStatus } from './userInfo'

/** A page's tree as it was changed here, and as the service had it then. */
interface UnsentEdit {
  /** The account's id. */
  owner?: Id
  base: TemplateNode[]
  /** What was last sent: the service may have taken it although its answer was lost. */
  sent?: TemplateNode[]
  tree: TemplateNode[]
}

const initialState = {
  /** The last list as the service sent it. */
  myTemplateData: {} as { data?: BioTemplate[] },
  myTemplateDataDone: false,
  myTemplateDataError: false,
  fetchingMyTemplateOptions: false,

  /** The page that was opened last. Only `editPage` and its like change its tree: others would not be saved. */
  myTemplateDetail: {} as { data?: BioTemplate },
  myTemplateDetailDone: false,
  /** What the editor stands on, if there is one: 0 for the page in use, until that is known. */
  editorPage: undefined as { id: Id | 0; state: 'loading' | 'open' | 'failed' } | undefined,
  fetchingMyTemplateDetail: false,
  fetchingSaveMyTemplateDetail: false,
  fetchingCreateMyTemplateDetail: false,
  /** What the service has not taken yet, by the ids of the pages. It waits on the device, whoever signs in meanwhile. */
  unsentEdits: {} as Record<Id, UnsentEdit>,
  /** Background pictures on their way up, as files of this device, by the ids of their pages. */
  sentBackgrounds: {} as Record<Id, string>,

  /** The built-in templates by their keys, and those that are offered. */
  allTemplateData: {} as Record<string, TemplateDescriptor>,
  allTemplateList: [] as TemplateDescriptor[],
  /** The built-in that the picker shows, counted from 1. */
  expoSwiperIndex: 1,
  expoSwiperName: 'Module7',

  /** The style whose placeholder stands in while a page opens. */
  skeletonModuleType: '' as TemplateStyle | '',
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
    },
    setMyTemplateDetail(state, action: PayloadAction<{ data?: BioTemplate }>) {
      state.myTemplateDetail = action.payload
      state.myTemplateDetailDone = true
    },
    cleanMyTemplateDetail(state) {
      state.myTemplateDetail = {}
      state.myTemplateDetailDone = false
    },
    /** Changes the tree of the open page. */
    changeTree(state, { payload }: PayloadAction<{ owner?: Id; tree: TemplateNode[] }>) {
      const page = state.myTemplateDetail.data
      if (!page) return
      const base = page.templateOptions ?? []
      state.unsentEdits[page.id] = { base, ...state.unsentEdits[page.id], ...payload }
      page.templateOptions = payload.tree
    },
    setUnsentEdit(state, { payload: { id, edit } }: PayloadAction<{ id: Id; edit?: UnsentEdit }>) {
      if (edit) state.unsentEdits[id] = edit
      else delete state.unsentEdits[id]
    },
    setSentBackground(state, { payload: { id, file } }: PayloadAction<{ id: Id; file?: string }>) {
      if (file) state.sentBackgrounds[id] = file
      else delete state.sentBackgrounds[id]
    },
    /** Visitors see one page only. */
    setPublishedPage(state, { payload }: PayloadAction<Id>) {
      const pages = [...(state.myTemplateData.data ?? []), state.myTemplateDetail.data]
      for (const page of pages) if (page) page.status = page.id === payload ? 'Published' : 'Draft'
    },
    /** Fills the built-in templates once: their nodes keep their ids. */
    initAllTemplateData(state) {
      if (Object.keys(state.allTemplateData).length > 0) return
      state.allTemplateData = builtInTemplates()
      state.allTemplateList = pickAllTemplateListWithoutH5(state.allTemplateData)
    },
  },
})

export const {
  changeTree,
  cleanMyTemplateData,
  cleanMyTemplateDetail,
  initAllTemplateData,
  setEditorPage,
  setExpoSwiperIndex,
  setExpoSwiperName,
  setFetchingCreateMyTemplateDetail,
  setFetchingMyTemplateDetail,
  setFetchingMyTemplateOptions,
  setFetchingSaveMyTemplateDetail,
  setMyTemplateData,
  setMyTemplateDataError,
  setMyTemplateDetail,
  setPreviewSwitch,
  setPublishedPage,
  setSentBackground,
  setShowShare,
  setSkeletonModuleType,
  setUnsentEdit,
  setUnsentEdits,
} = editorSlice.actions

type EditorState = typeof initialState

/** The page in the editor; none while its placeholder stands there, so that nothing can reach another page. */
export const editedPage = ({ editor: { editorPage, myTemplateDetail } }: { editor: EditorState }) =>
  editorPage?.state === 'open' && myTemplateDetail.data?.id === editorPage.id ? myTemplateDetail.data : undefined

/** What visitors see. */
export const publishedPage = ({ editor }: { editor: EditorState }) =>
  editor.myTemplateData.data?.find(({ status }) => status === 'Published')

/** Whether the creator has a page whose shop takes products. */
export const hasShop = ({ editor, userInfo }: { editor: EditorState; userInfo: { loginStatus: LoginStatus } }) =>
  isSignedIn(userInfo.loginStatus) && !!editor.myTemplateData.data?.length
