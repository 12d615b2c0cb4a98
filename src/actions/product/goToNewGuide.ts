import { checkGotItStep } from '@/actions/app/guide'
import { trackPageExposure } from '@/core/tracking/track'
import type { AppDispatch, RootState } from '@/store/rootStore'
import { GUIDE_POPS } from '@/utils/guidePops'
import { type ExplainedList, PICK_POPS } from '@/utils/pickPops'

/** Explains a list in which products are picked, the first time that the creator sees it. */
export const goToNewGuide = (list: ExplainedList) => (dispatch: AppDispatch, getState: () => RootState) => {
  const { currentProductEditPosition, currentSearchPosition } = getState().editorPosition
  if (currentProductEditPosition !== 'FOR_BIO') return
  void dispatch(checkGotItStep(GUIDE_POPS[PICK_POPS[list][currentSearchPosition]]))
  if (list === 'BioSearchMySaved' && currentSearchPosition === 'ADD_PRODUCT_TO_POST') {
    const eventData = { type: 'post' }
    trackPageExposure(dispatch, { eventName: 'add_pro_expo', spmCurr: 'vavorudi.bioedit.add_pro_area', eventData })
  }
}
