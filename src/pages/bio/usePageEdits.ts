import { useMemo } from 'react'
import { editPage, editPageLater, type PageChange } from '@/actions/bio/editor'
import { editedPage } from '@/store/editor'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'

/**
 * How a piece of the editor changes its page; while a finger still moves, `useTryOn` shows what is to come. A late call,
 * say after an upload, reaches no other page that is open by then.
 */
export function usePageEdits() {
  const dispatch = useAppDispatch()
  const id = useAppSelector(state => editedPage(state)?.id)
  return useMemo(
    () => ({
      editPage: (change: PageChange) => void dispatch(editPage(id, change)),
      /** Also when she has left the editor meanwhile. */
      editPageLater: (change: PageChange) => dispatch(editPageLater(id, change)),
    }),
    [id, dispatch],
  )
}
