import { trackClick } from '@/core/track'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'

/** Reports a press on a part of the open page; `area` ends the position code. */
export function usePageClick(style: string | undefined) {
  const dispatch = useAppDispatch()
  const id = useAppSelector(state => state.editor.myTemplateDetail.data?.id)

  return (eventName: string, area: string, details?: object) =>
    trackClick(dispatch, {
      eventName,
      spmCurr: `vavorudi.bioedit.${area}`,
      eventData: { template_id: style, bio_template_id: id, ...details },
    })
}
