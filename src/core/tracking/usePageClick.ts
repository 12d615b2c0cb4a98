import { useCallback } from 'react'
import { type RootState, useAppDispatch } from '@/store/rootStore'
import { trackClick } from './track'

/** Reports a press that is about the creator's open page; `area` ends the position code. */
export function usePageClick(screen: 'bioedit' | 'homepage' = 'bioedit') {
  const dispatch = useAppDispatch()
  return useCallback(
    (eventName: string, area: string, details?: object) =>
      dispatch((_: unknown, getState: () => RootState) => {
        const page = getState().editor.myTemplateDetail.data
        trackClick(dispatch, {
          eventName,
          spmCurr: `vavorudi.${screen}.${area}`,
          eventData: { template_id: page?.parentId, bio_template_id: page?.id, ...details },
        })
      }),
    [dispatch, screen],
  )
}
