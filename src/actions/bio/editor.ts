import { showLoading } from '@/actions/app/loading'
import { showMention } from '@/actions/app/mention'
import { whileBusy } from '@/actions/whileBusy'
import { _delete, _get } from '@/core/client/client'
import { requestFailure } from '@/core/client/requestFailure'
import { setting } from '@/core/setting'
import { AFLogEvent, fIRAnalyticsLogEvent } from '@/core/tracking/analytics'
import { trackClick } from '@/core/tracking/track'
import {
  addUnsavedTree,
  initAllTemplateData,
  removeUnsavedTree,
  setFetchingCreateMyTemplateDetail,
  setFetchingMyTemplateDetail,
  setFetchingMyTemplateOptions,
  setFetchingSaveMyTemplateDetail,
  setHavePublishTemplate,
  setMyTemplateData,
  setMyTemplateDataError,
  setMyTemplateDetail,
  setMyTemplateDetailError,
  setShowShare,
} from '@/store/editor'
import { OFFLINEDESC, setTemplateListPosition, TEMPLATE_LIST_POSITION_ENUM } from '@/store/editorPosition'
import { type AppDispatch, createAppAsyncThunk, type RootState } from '@/store/rootStore'
import type { Id } from '@/types/common'
import type { Navigation } from '@/types/routes'
import type { BioTemplate, TemplateNode, TemplateStyle } from '@/types/template'
import { hostDefaultPictures } from '@/utils/template/defaultPictures'
import { saveRequest, withWorkingTree } from '@/utils/template/savedTemplate'
import { postTemplate } from './postTemplate'

const TEMPLATES = '/kelpa/v2/bio/templates'
/** The service refuses more pages. */
const TOO_MANY = 3

const whileListing = whileBusy(setFetchingMyTemplateOptions)
const whileOpening = whileBusy(setFetchingMyTemplateDetail)
const whileSaving = whileBusy(setFetchingSaveMyTemplateDetail)

/** Grows with every page that is asked for or created: only the newest becomes the open one. */
let newestOpening = 0

/** When the service last changed a page, as far as it has told: an edit made here since is later, even by a slow clock. */
let lastChange = 0

const noteChange = (page?: BioTemplate) => {
  lastChange = Math.max(lastChange, Date.parse(page?.metadata?.updatedTime ?? '') || 0)
}

/** Loads the creator's pages. */
export const getMyTemplateData = createAppAsyncThunk('Editor/myTemplateData', (_: undefined, { dispatch }) =>
  whileListing(dispatch, async () => {
    try {
      const answer = await _get<{ data?: BioTemplate[] }>({
        apiUrl: TEMPLATES,
        data: { page: 1, count: 100, type: 'TemplateTypePersonal' },
        bio: true,
      })
      const body = answer.data.data
      const pages = body.data ?? []
      const { ALL, MY } = TEMPLATE_LIST_POSITION_ENUM
      dispatch(setTemplateListPosition(pages.length === 0 ? ALL : MY))
      dispatch(setMyTemplateData(body))
      dispatch(setHavePublishTemplate(pages.some(page => page.status === 'Published')))
      dispatch(setMyTemplateDataError(false))
      return body
    } catch (error) {
      if (!requestFailure(error).isCanceled) dispatch(setMyTemplateDataError(true))
    }
  }),
)

/** Opens one of the creator's pages; the id 0 stands for the one they use. */
export const getMyTemplateDetail = createAppAsyncThunk(
  'Editor/myTemplateDetail',
  ({ id }: { id: Id | 0 }, { dispatch, getState }) =>
    whileOpening(dispatch, async () => {
      const opening = ++newestOpening
      const openBefore = getState().editor.myTemplateDetail
      dispatch(setMyTemplateDetailError(false))
      try {
        const answer = await _get<{ data: BioTemplate }>({ apiUrl: `${TEMPLATES}/${id}`, bio: true })
        const body = answer.data.data
        const open = getState().editor.myTemplateDetail
        // Edited, published or cleared since: the answer tells what was before.
        const isOutdated = open !== openBefore && (!open.data || open.data.id === body.data.id)
        if (opening !== newestOpening || isOutdated) return
        dispatch(buildMyTemplateDetailData(body))
        return structuredClone(body)
      } catch {
        if (opening === newestOpening) dispatch(setMyTemplateDetailError(true))
      }
    }),
)

/** Makes a page that the service has sent the open one. A later edit that never reached the service is sent again. */
const buildMyTemplateDetailData =
  (body: { data: BioTemplate }) => (dispatch: AppDispatch, getState: () => RootState) => {
    noteChange(body.data)
    const page = withWorkingTree(body.data)
    const unsaved = getState().editor.unsavedTrees[page.id]
    const isLater = unsaved && !(unsaved.time <= Date.parse(page.metadata?.updatedTime))
    dispatch(setMyTemplateDetail({ ...body, data: isLater ? { ...page, templateOptions: unsaved.tree } : page }))
    if (isLater) void dispatch(manulSaveTemplate())
    else dispatch(removeUnsavedTree(page.id))
  }

interface Creation {
  /** Key of the built-in template. */
  moduleName: 'Module3' | 'Module6' | 'Module7'
  /** Its place in the picker, from 0. */
  index: number
  navigation: Pick<Navigation, 'navigate'>
}

/** Creates a page from a built-in template and opens the editor on it. */
export const saveTemplate = createAppAsyncThunk(
  'Editor/saveTemplate',
  async ({ moduleName, index, navigation }: Creation, { dispatch, getState }) => {
    const { fetchingSaveMyTemplateDetail, fetchingCreateMyTemplateDetail } = getState().editor
    if (fetchingSaveMyTemplateDetail || fetchingCreateMyTemplateDetail) return

    void dispatch(showLoading(true))
    dispatch(setFetchingCreateMyTemplateDetail(true))
    try {
      dispatch(initAllTemplateData())
      const layout = getState().editor.allTemplateData[moduleName]?.defaultLayoutOptions as TemplateNode[]
      const request = saveRequest({
        id: null,
        parentId: moduleName.toLowerCase() as TemplateStyle,
        cover: '',
        status: 'Draft',
        templateOptions: hostDefaultPictures(structuredClone(layout), setting('STATIC_HOST')),
      })
      const body = await postTemplate(request, 'create')
      reportToPartners('create_tpl', body.data)
      newestOpening++
      dispatch(buildMyTemplateDetailData(body))
      void dispatch(getMyTemplateData())
      trackClick(dispatch, {
        eventName: 'all_tpl_click',
        spmCurr: `vavorudi.bioi.all_tpl.${index + 1}`,
        eventData: { template_id: moduleName, bio_template_id: body.data.id, pos: index + 1 },
      })
      navigation.navigate('BioEdit', { from: 'create' })
    } catch (error) {
      if (requestFailure(error).code === TOO_MANY) {
        void dispatch(showMention({ mentionText: 'Maximum 12 templates allowed' }))
      }
    } finally {
      void dispatch(showLoading(false))
      dispatch(setFetchingCreateMyTemplateDetail(false))
    }
  },
)

/** Saves the open page, whole; every edit ends with this. */
export const manulSaveTemplate = createAppAsyncThunk(
  'Editor/manulSaveTemplate',
  async (_: undefined, { dispatch, getState }) => {
    const page = getState().editor.myTemplateDetail.data
    if (!page?.parentId) return

    const time = Math.max(Date.now(), lastChange + 1)
    dispatch(addUnsavedTree({ id: page.id, tree: page.templateOptions, time }))
    await whileSaving(dispatch, async () => {
      try {
        const { data } = await postTemplate(saveRequest(page), 'save')
        noteChange(data)
        dispatch(forgetUnsaved(page))
      } catch (error) {
        dispatch(tellNotSaved(error))
      }
    })
  },
)

/** Sends the open page's last edit, now that there is a connection, unless the service has it already. */
export const sendUnsavedEdit = () => (dispatch: AppDispatch, getState: () => RootState) => {
  const { myTemplateDetail, unsavedTrees } = getState().editor
  const id = myTemplateDetail.data?.id
  if (id && unsavedTrees[id]) void dispatch(getMyTemplateDetail({ id }))
}

/** Changes the open page and saves it: `change` is handed a copy of the tree as it is now. */
export const editPage =
  (change: (tree: TemplateNode[], style: TemplateStyle) => void) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    const open = structuredClone(getState().editor.myTemplateDetail)
    if (!open.data?.templateOptions) return undefined
    change(open.data.templateOptions, open.data.parentId)
    dispatch(setMyTemplateDetail(open))
    return dispatch(manulSaveTemplate())
  }

/** Publishes the open page. */
export const publishTemplate = createAppAsyncThunk(
  'Editor/publishTemplate',
  async (_: undefined, { dispatch, getState }) => {
    const page = getState().editor.myTemplateDetail.data
    if (!page?.parentId) return

    await whileSaving(dispatch, async () => {
      try {
        const body = await postTemplate(saveRequest(page, 'Published'), 'publish')
        noteChange(body.data)
        reportToPartners('publish_tpl', body.data)
        dispatch(forgetUnsaved(page))
        const open = getState().editor.myTemplateDetail.data
        if (open?.id === page.id) {
          const published = withWorkingTree(body.data)
          const tree = open === page ? published.templateOptions : open.templateOptions
          dispatch(setMyTemplateDetail({ ...body, data: { ...published, templateOptions: tree } }))
          dispatch(setShowShare(true))
        }
        void dispatch(getMyTemplateData())
      } catch (error) {
        dispatch(tellNotSaved(error))
      }
    })
  },
)

/** Deletes one of the creator's pages. */
export const deleteTemplate = createAppAsyncThunk('Editor/deleteTemplate', async (id: Id, { dispatch, getState }) => {
  try {
    await _delete({ apiUrl: `${TEMPLATES}/${id}`, bio: true })
    const { myTemplateData, myTemplateDetail } = getState().editor
    const body = { ...myTemplateData, data: myTemplateData.data?.filter(page => page.id !== id) ?? [] }
    dispatch(removeUnsavedTree(id))
    dispatch(setMyTemplateData(body))
    void dispatch(showMention({ mentionText: 'Template deleted.' }))
    // Nobody should edit a page that is gone: the one that visitors see takes its place.
    if (myTemplateDetail.data?.id === id && body.data.length > 0) void dispatch(getMyTemplateDetail({ id: 0 }))
    return body
  } catch (error) {
    void dispatch(showMention({ mentionText: requestFailure(error).text || OFFLINEDESC.OFFINTERENT }))
  }
})

const forgetUnsaved = (page: BioTemplate) => (dispatch: AppDispatch, getState: () => RootState) => {
  if (getState().editor.unsavedTrees[page.id]?.tree === page.templateOptions) dispatch(removeUnsavedTree(page.id))
}

const tellNotSaved = (error: unknown) => (dispatch: AppDispatch) => {
  if (requestFailure(error).isCanceled) return
  void dispatch(showMention({ mentionText: OFFLINEDESC.SAVEERROR, mentionId: 'App' }))
}

function reportToPartners(moment: 'create_tpl' | 'publish_tpl', page: BioTemplate) {
  const values = { userId: page.userId ?? '', tplId: page.id ?? '' }
  AFLogEvent(`af_${moment}`, values)
  fIRAnalyticsLogEvent(moment, values)
}
