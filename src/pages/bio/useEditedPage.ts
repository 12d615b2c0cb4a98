import { useIsFocused } from '@react-navigation/native'
import { useCallback, useEffect, useState } from 'react'
import { closeEditor, openEditor } from '@/actions/bio/editor'
import { editedPage } from '@/store/editor'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import type { Id } from '@/types/common'

/** The page that an editor was opened on, and no other: it comes from the service at every opening. */
export function useEditedPage(routeId?: Id) {
  const dispatch = useAppDispatch()
  const isFocused = useIsFocused()
  const edited = useAppSelector(editedPage)
  const hasFailed = useAppSelector(state => state.editor.editorPage?.state === 'failed')
  // A page that has just been created, and the one in use, come without their id.
  const [ownId, setOwnId] = useState<Id>()
  const id = routeId ?? ownId
  const page = edited && edited.id === (id ?? edited.id) ? edited : undefined
  if (page && !id) setOwnId(page.id)

  const load = useCallback(() => void dispatch(openEditor({ id: id ?? 0 })), [id, dispatch])
  const mustLoad = isFocused && !page
  useEffect(() => {
    if (mustLoad) load()
  }, [mustLoad, load])
  useEffect(() => () => dispatch(closeEditor(id ?? 0)), [id, dispatch])

  return { id, page, hasFailed: !page && hasFailed, reload: load }
}
