import { useMemo } from 'react'
import { drawEdit, editPage, type PageChange } from '@/actions/bio/editor'
import { editedPage } from '@/store/editedPage'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'

/**
 * How a piece of the editor changes its page: `drawEdit` for every move of a finger, `editPage` at its end and for all
 * else. A late call, say after an upload, reaches no other page that is open by then.
 */
export function usePageEdits() {
  const dispatch = useAppDispatch()
  const id = useAppSelector(state => editedPage(state)?.id)
  return useMemo(
    () => ({
      drawEdit: (change: PageChange) => dispatch(drawEdit(id, change)),
      editPage: (change: PageChange) => void dispatch(editPage(id, change)),
    }),
    [id, dispatch],
  )
}
