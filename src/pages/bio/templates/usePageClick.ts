import { useCallback } from 'react'
import { trackClick } from '@/core/tracking/track'
import { type RootState, useAppDispatch } from '@/store/rootStore'

/** Reports a press on a part of the open page; `area` ends the position code. */
export function usePageClick() {
  const dispatch = useAppDispatch()
  return useCallback(
    (eventName: string, area: string, details?: object) =>
      dispatch((_: unknown, getState: () => RootState) => {
        const page = getState().editor.myTemplateDetail.data
        trackClick(dispatch, {
          eventName,
          spmCurr: `vavorudi.bioedit.${area}`,
          eventData: { template_id: page?.parentId, bio_template_id: page?.id, ...details },
        })
      }),
    [dispatch],
  )
}
