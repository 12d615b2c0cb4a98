import { trackClick } from '@/core/tracking/track'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'

/** Reports a press on a part of the open page; `area` ends the position code. */
export function usePageClick() {
  const dispatch = useAppDispatch()
  const page = useAppSelector(state => state.editor.myTemplateDetail.data)

  return (eventName: string, area: string, details?: object) =>
    trackClick(dispatch, {
      eventName,
      spmCurr: `vavorudi.bioedit.${area}`,
      eventData: { template_id: page?.parentId, bio_template_id: page?.id, ...details },
    })
}
