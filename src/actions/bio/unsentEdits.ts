import { createNextState as produce } from '@reduxjs/toolkit'
import { type RequestFailure, requestFailure } from '@/core/client/requestFailure'
import { showMention } from '@/core/messages/showMention'
import { setEditorPage, setMyTemplateDetail, setUnsentEdit } from '@/store/editor'
import type { AppDispatch, RootState } from '@/store/rootStore'
import { owns } from '@/store/userInfo'
import type { Id } from '@/types/common'
import type { BioTemplate, TemplateStatus } from '@/types/template'
import { isSame, mergeTrees } from '@/utils/template/mergeTrees'
import { excessOf, leaveOutExcess } from '@/utils/template/mostItems'
import { saveRequest, withWorkingTree } from '@/utils/template/savedTemplate'
import { inTurn, loadPage, postPage } from './pageRequests'

/**
 * Lays what was changed here over a page as the service has it; the open copy follows. While a save may be on its way,
 * also an edit that was taken back is kept: the service may get to know what it took back only now.
 */
export const withEdits =
  (stored: BioTemplate, isSaving = true) =>
  (dispatch: AppDispatch, getState: () => RootState): BioTemplate => {
    const { id } = stored
    const { myTemplateDetail, unsentEdits } = getState().editor
    const open = myTemplateDetail.data?.id === id ? myTemplateDetail.data : undefined
    const edit = unsentEdits[id]
    const theirs = withWorkingTree(stored).templateOptions ?? []
    const mine = edit?.tree ?? open?.templateOptions ?? theirs

    // The answer to the last save may be lost. It was taken if nothing that it changed is missing there.
    const isTaken = edit?.sent && isSame(mergeTrees(edit.base, edit.sent, theirs), theirs)
    const base = isTaken ? edit.sent : edit?.base
    let tree = mergeTrees(base ?? mine, mine, theirs)
    const excess = edit && excessOf(stored.parentId, tree)
    if (excess) {
      tree = produce(tree, draft => leaveOutExcess(stored.parentId, draft, theirs))
      const mentionText = `Maximum ${excess.most} ${excess.name} allowed`
      void dispatch(showMention({ mentionText, isUrgent: true }))
    }
    if (edit) {
      const isDone = isSame(tree, theirs) && !(isSaving && edit.sent)
      const sent = isSaving ? edit.sent : undefined
      dispatch(setUnsentEdit({ id, edit: isDone ? undefined : { ...edit, base: theirs, sent, tree } }))
    }
    const page = { ...stored, templateOptions: tree }
    if (open) dispatch(setMyTemplateDetail({ data: page }))
    return page
  }

/** Sends a page as it is now here and elsewhere. A publication is sent also when nothing was changed. */
export const sendPage =
  (id: Id, status?: TemplateStatus, signal?: AbortSignal) =>
  async (dispatch: AppDispatch, getState: () => RootState): Promise<BioTemplate> => {
    const page = dispatch(withEdits(await loadPage(id, signal), false))
    if (!status && !getState().editor.unsentEdits[id]) return page

    const sent = page.templateOptions ?? []
    const note = (change: { sent: typeof sent } | { base: typeof sent }) => {
      const edit = getState().editor.unsentEdits[id]
      if (edit) dispatch(setUnsentEdit({ id, edit: { ...edit, ...change } }))
    }
    const request = saveRequest(page, status)
    note({ sent })
    const stored = await postPage(request, signal)
    note({ base: sent }) // what was changed since starts from what the service has now
    return dispatch(
      withEdits(stored ?? { ...page, block: request.block, data: request.data, status: request.status }, false),
    )
  }

/** For edits of a page that has been deleted elsewhere. An editor that stands on it opens it anew, and finds it gone. */
export const dropEdits = (id: Id) => (dispatch: AppDispatch, getState: () => RootState) => {
  dispatch(setUnsentEdit({ id }))
  if (getState().editor.editorPage?.id === id) dispatch(setEditorPage({ id, state: 'loading' }))
}

const waiting = new Map<Id, ReturnType<ReturnType<typeof saveEdits>>>()

/** Saves a page with all edits that are made until its turn comes. Gives the failure that the creator should hear of. */
export const saveEdits =
  (id: Id) =>
  (dispatch: AppDispatch, getState: () => RootState): Promise<RequestFailure | undefined> => {
    const send = async (signal: AbortSignal) => {
      waiting.delete(id)
      if (!unsentPages(getState()).includes(id)) return
      try {
        await dispatch(sendPage(id, undefined, signal))
      } catch (error) {
        const failure = requestFailure(error)
        if (!failure.isGone) return failure
        dispatch(dropEdits(id))
      }
    }
    const save = waiting.get(id) ?? inTurn(id, send)
    waiting.set(id, save)
    return save
  }

/** The pages with edits of whoever is signed in that the service has not taken yet. */
export const unsentPages = ({ editor, userInfo }: RootState) =>
  Object.keys(editor.unsentEdits).filter(id => owns(userInfo, editor.unsentEdits[id]?.owner))

/** Sends whatever waits on the device, now that it may get through. */
export const sendUnsentEdits = () => (dispatch: AppDispatch, getState: () => RootState) =>
  Promise.all(unsentPages(getState()).map(id => dispatch(saveEdits(id))))
