import { createNextState as produce } from '@reduxjs/toolkit'
import { whileBusy } from '@/actions/whileBusy'
import { requestFailure } from '@/core/client/requestFailure'
import { sendOrFind } from '@/core/client/sendOrFind'
import { showMention } from '@/core/messages/showMention'
import { tellFailure } from '@/core/messages/tellFailure'
import {
  changeTree,
  editedPage,
  publishedPage,
  setEditorPage,
  setFetchingSaveMyTemplateDetail,
  setMyTemplateDetail,
  setPublishedPage,
  setShowShare,
  setUnsentEdit,
} from '@/store/editor'
import { type AppDispatch, createAppAsyncThunk, type RootState } from '@/store/rootStore'
import { accountId } from '@/store/userInfo'
import type { Id } from '@/types/common'
import type { TemplateNode, TemplateStyle } from '@/types/template'
import { alone, loadPage, pageToBePublished } from './pageRequests'
import { forgetPage, getMyTemplateData, leaveOpenPage, reportToPartners } from './pages'
import { dropEdits, saveEdits, sendPage, sendUnsentEdits, withEdits } from './unsentEdits'

const whileSaving = whileBusy(setFetchingSaveMyTemplateDetail)

/** Brings a page, 0 for the one in use, into the editor: as it is now on the service, with what was not sent yet. */
export const openEditor = createAppAsyncThunk(
  'Editor/openEditor',
  async ({ id }: { id: Id | 0 }, { dispatch, getState }) => {
    dispatch(setEditorPage({ id, state: 'loading' }))
    const opening = getState().editor.editorPage
    const isWanted = () => getState().editor.editorPage === opening
    try {
      const stored = await loadPage(id)
      if (!isWanted()) return
      const page = dispatch(withEdits(stored))
      dispatch(setMyTemplateDetail({ data: page }))
      dispatch(setEditorPage({ id: page.id, state: 'open' }))
      void dispatch(saveEdits(page.id))
    } catch (error) {
      const { isGone } = requestFailure(error)
      if (isWanted()) dispatch(setEditorPage({ id, state: 'failed' }))
      if (!isGone || !id) return
      dispatch(forgetPage(id))
      void dispatch(showMention({ mentionText: 'This page no longer exists.', isUrgent: true }))
    }
  },
)

/** Called when the editor of a page has gone. Another one may have come already. */
export const closeEditor = (id: Id | 0) => (dispatch: AppDispatch, getState: () => RootState) => {
  if (id) void dispatch(saveEdits(id))
  if (getState().editor.editorPage?.id !== id) return
  dispatch(setEditorPage(undefined))
  dispatch(leaveDraft)
}

/** Once nobody edits a draft, Home shows the published page again, or the one that is about to be. */
const leaveDraft = (dispatch: AppDispatch, getState: () => RootState) => {
  const { editorPage, myTemplateDetail } = getState().editor
  const page = myTemplateDetail.data
  const next = pageToBePublished()
  const isForHome = next ? page?.id === next : page?.status === 'Published' || !publishedPage(getState())
  if (!editorPage && !isForHome) dispatch(leaveOpenPage)
}

export type PageChange = (tree: TemplateNode[], style: TemplateStyle) => void

/**
 * Shows a change of the page in the editor: for every move of a finger, with `manulSaveTemplate` at its end. `change`
 * writes into the tree that it is handed; what it leaves alone stays the same objects.
 */
export const drawEdit =
  (id: Id | undefined, change: PageChange) => (dispatch: AppDispatch, getState: () => RootState) => {
    const page = editedPage(getState())
    if (!page || page.id !== id) return
    const tree = produce(page.templateOptions ?? [], draft => {
      change(draft, page.parentId)
    })
    if (tree !== page.templateOptions) dispatch(changeTree({ tree, owner: accountId(getState().userInfo) }))
  }

const saveAndTell = (id: Id) => async (dispatch: AppDispatch) => {
  const failure = await dispatch(saveEdits(id))
  if (failure) dispatch(tellFailure(failure))
}

/** Changes the page in the editor and saves it. */
export const editPage = (id: Id | undefined, change: PageChange) => (dispatch: AppDispatch) => {
  dispatch(drawEdit(id, change))
  return dispatch(manulSaveTemplate())
}

/** Changes a page that the creator may have left by now, as after an upload. */
export const editPageLater =
  (id: Id | undefined, change: PageChange) => async (dispatch: AppDispatch, getState: () => RootState) => {
    if (!id || editedPage(getState())?.id === id) return dispatch(editPage(id, change))
    const owner = accountId(getState().userInfo)
    const { templateOptions: base = [], parentId } = dispatch(withEdits(await loadPage(id)))
    const tree = produce(base, draft => change(draft, parentId))
    dispatch(setUnsentEdit({ id, edit: { base, ...getState().editor.unsentEdits[id], owner, tree } }))
    await dispatch(saveAndTell(id))
  }

/** Saves what was changed on the page in the editor. */
export const manulSaveTemplate = createAppAsyncThunk(
  'Editor/manulSaveTemplate',
  async (_: undefined, { dispatch, getState }) => {
    const page = editedPage(getState())
    if (!page) return
    await whileSaving(dispatch, () => dispatch(saveAndTell(page.id)))
  },
)

const publish = (id: Id) => (dispatch: AppDispatch) =>
  sendOrFind(
    () => dispatch(sendPage(id, 'Published')),
    async () => {
      const page = dispatch(withEdits(await loadPage(id), false))
      return page.status === 'Published' ? page : undefined
    },
  )

/** Publishes a page, its newest edits included. */
export const publishTemplate = createAppAsyncThunk('Editor/publishTemplate', (id: Id, { dispatch, getState }) =>
  whileSaving(dispatch, async () => {
    try {
      reportToPartners('publish_tpl', await alone(id, () => dispatch(publish(id))))
      dispatch(setPublishedPage(id))
      if (editedPage(getState())?.id === id) dispatch(setShowShare(true))
      void dispatch(getMyTemplateData())
    } catch (error) {
      const failure = requestFailure(error)
      dispatch(failure.isGone ? dropEdits(id) : tellFailure(failure))
    }
    dispatch(leaveDraft)
    // saves that held it up were broken off
    void dispatch(sendUnsentEdits())
  }),
)
