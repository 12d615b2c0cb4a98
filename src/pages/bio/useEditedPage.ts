import { useCallback, useEffect, useState } from 'react'
import { getMyTemplateDetail } from '@/actions/bio/editor'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import type { Id } from '@/types/common'

/** The page that the editor was opened on, and no other: late answers may make another page the open one. */
export function useEditedPage(routeId?: Id) {
  const dispatch = useAppDispatch()
  const open = useAppSelector(state => state.editor.myTemplateDetail.data)
  const isLoading = useAppSelector(state => state.editor.fetchingMyTemplateDetail)
  const hasFailed = useAppSelector(state => state.editor.myTemplateDetailError)
  // A page that has just been created comes without its id.
  const [id] = useState(routeId ?? open?.id)
  const page = open && (!id || String(open.id) === String(id)) ? open : undefined

  const load = useCallback(() => void dispatch(getMyTemplateDetail({ id: id ?? 0 })), [id, dispatch])
  const mustLoad = !page && !isLoading && !hasFailed
  useEffect(() => {
    if (mustLoad) load()
  }, [mustLoad, load])

  return { page, hasFailed: !page && !isLoading && hasFailed, reload: load }
}
