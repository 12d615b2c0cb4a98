import { trackClick } from '@/core/tracking/track'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'

/** Sends the bio card's clicks, which all name the open page. */
export function usePageClick() {
  const dispatch = useAppDispatch()
  const page = useAppSelector(state => state.editor.myTemplateDetail.data)
  return (eventName: string, element: string) =>
    trackClick(dispatch, {
      eventName,
      spmCurr: `vavorudi.homepage.${element}`,
      eventData: { template_id: page?.parentId, bio_template_id: page?.id },
    })
}
