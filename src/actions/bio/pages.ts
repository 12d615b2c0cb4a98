import { type LoadedList, loadList } from '@/actions/loadList'
import { whileBusy } from '@/actions/whileBusy'
import { requestFailure } from '@/core/client/requestFailure'
import { sendOnce } from '@/core/client/sendOnce'
import { showMention } from '@/core/messages/showMention'
import { tellFailure } from '@/core/messages/tellFailure'
import type { MoveOn } from '@/core/moveOn'
import { setting } from '@/core/setting'
import { AFLogEvent, fIRAnalyticsLogEvent } from '@/core/tracking/analytics'
import { trackClick } from '@/core/tracking/track'
import {
  cleanMyTemplateDetail,
  initAllTemplateData,
  setEditorPage,
  setFetchingCreateMyTemplateDetail,
  setFetchingMyTemplateDetail,
  setFetchingMyTemplateOptions,
  setMyTemplateData,
  setMyTemplateDataError,
  setMyTemplateDetail,
  setUnsentEdit,
} from '@/store/editor'
import { setTemplateListPosition, TEMPLATE_LIST_POSITION_ENUM } from '@/store/editorPosition'
import { type AppDispatch, createAppAsyncThunk, type RootState } from '@/store/rootStore'
import type { Id, Page } from '@/types/common'
import type { BioTemplate, TemplateNode, TemplateSaveRequest, TemplateStyle } from '@/types/template'
import { RequestError } from '@/utils/RequestError'
import { hostDefaultPictures } from '@/utils/template/defaultPictures'
import { saveRequest, withWorkingTree } from '@/utils/template/savedTemplate'
import { deletePage, loadPage, loadPages, postPage } from './pageRequests'
import { saveEdits, withEdits } from './unsentEdits'

/** The service refuses more pages. */
const TOO_MANY = 3

const whilePageLoads = whileBusy(setFetchingMyTemplateDetail)

const pageList: LoadedList<Page<BioTemplate>> = {
  name: 'editor/myTemplateData',
  busy: setFetchingMyTemplateOptions,
  failed: setMyTemplateDataError,
  store: pages => [
    setTemplateListPosition(TEMPLATE_LIST_POSITION_ENUM[pages.data.length === 0 ? 'ALL' : 'MY']),
    setMyTemplateData(pages),
  ],
}

/** Loads the creator's pages. */
export const getMyTemplateData = createAppAsyncThunk('Editor/myTemplateData', (_: undefined, { dispatch }) =>
  dispatch(loadList(pageList, loadPages)),
)

/** Loads a page, 0 for the one in use, and makes it the open one, unless the editor stands on another. */
export const getMyTemplateDetail = createAppAsyncThunk(
  'Editor/myTemplateDetail',
  ({ id }: { id: Id | 0 }, { dispatch, getState }) =>
    whilePageLoads(dispatch, async () => {
      const page = dispatch(withEdits(await loadPage(id)))
      const { editorPage } = getState().editor
      const isFree = !editorPage || editorPage.state === 'failed'
      if (isFree || editorPage.id === page.id) dispatch(setMyTemplateDetail({ data: page }))
      void dispatch(saveEdits(page.id))
    }),
)

/** The pages that the list held when the last try to create one began. */
let pagesBefore: BioTemplate[] | undefined

/** One that was made without an answer is one that the list lacked: whoever has seen it there means another. */
const createPage = (request: TemplateSaveRequest) => async (_: AppDispatch, getState: () => RootState) => {
  pagesBefore = getState().editor.myTemplateData.data
  const isNew = (page: BioTemplate) => pagesBefore && !pagesBefore.some(({ id }) => id === page.id)
  return sendOnce(
    `page ${request.parentTemplateId}`,
    async () => {
      const page = await postPage(request)
      if (!page) throw new RequestError('The service answered without the new page')
      return page
    },
    async () => {
      const made = (await loadPages()).data.find(page => isNew(page) && page.parentId === request.parentTemplateId)
      return made && loadPage(made.id)
    },
  )
}

interface Creation {
  /** Key of the built-in template. */
  moduleName: 'Module3' | 'Module6' | 'Module7'
  /** Its place in the picker, from 0. */
  index: number
  moveOn: MoveOn
}

/** Creates a page from a built-in template and opens the editor on it. */
export const saveTemplate = createAppAsyncThunk(
  'Editor/saveTemplate',
  async ({ moduleName, index, moveOn }: Creation, { dispatch, getState }) => {
    if (getState().editor.fetchingCreateMyTemplateDetail) return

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
      const page = await dispatch(createPage(request))
      reportToPartners('create_tpl', page)
      void dispatch(getMyTemplateData())
      trackClick(dispatch, {
        eventName: 'all_tpl_click',
        spmCurr: `vavorudi.bioi.all_tpl.${index + 1}`,
        eventData: { template_id: moduleName, bio_template_id: page.id, pos: index + 1 },
      })
      moveOn(screen => {
        dispatch(setMyTemplateDetail({ data: withWorkingTree(page) }))
        dispatch(setEditorPage({ id: page.id, state: 'open' }))
        screen.navigate('BioEdit', { from: 'create' })
      })
    } catch (error) {
      const failure = requestFailure(error)
      if (failure.code === TOO_MANY) {
        void dispatch(showMention({ mentionText: 'Maximum 12 templates allowed', isUrgent: true }))
      } else dispatch(tellFailure(failure))
    } finally {
      dispatch(setFetchingCreateMyTemplateDetail(false))
    }
  },
)

/** Home shows the open page: the one in use takes its place. Without an answer Home asks again at the next visit. */
export const leaveOpenPage = (dispatch: AppDispatch, getState: () => RootState) => {
  dispatch(cleanMyTemplateDetail())
  if (getState().editor.myTemplateData.data?.length) void dispatch(getMyTemplateDetail({ id: 0 }))
}

/** Takes a page that the service no longer has off this device. */
export const forgetPage = (id: Id) => (dispatch: AppDispatch, getState: () => RootState) => {
  const { myTemplateData, myTemplateDetail } = getState().editor
  const body = { ...myTemplateData, data: myTemplateData.data?.filter(page => page.id !== id) ?? [] }
  dispatch(setUnsentEdit({ id }))
  dispatch(setMyTemplateData(body))
  if (myTemplateDetail.data?.id === id) dispatch(leaveOpenPage)
  return body
}

/** Deletes one of the creator's pages. */
export const deleteTemplate = createAppAsyncThunk('Editor/deleteTemplate', async (id: Id, { dispatch }) => {
  try {
    await deletePage(id)
  } catch (error) {
    const failure = requestFailure(error)
    if (failure.text) void dispatch(showMention({ mentionText: failure.text, isUrgent: true }))
    else dispatch(tellFailure(failure))
    return
  }
  void dispatch(showMention({ mentionText: 'Template deleted.' }))
  return dispatch(forgetPage(id))
})

/** Tells the partners that count creations and publications. */
export function reportToPartners(moment: 'create_tpl' | 'publish_tpl', page: BioTemplate) {
  const values = { userId: page.userId ?? '', tplId: page.id ?? '' }
  AFLogEvent(`af_${moment}`, values)
  fIRAnalyticsLogEvent(moment, values)
}
