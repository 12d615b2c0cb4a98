import { checkGotItStep } from '@/actions/app/guide'
import { trackPageExposure } from '@/core/tracking/track'
import type { AppDispatch, RootState } from '@/store/rootStore'
import { GUIDE_POPS } from '@/utils/guidePops'

const POPS = {
  search: { ADD_PRODUCT_TO_POST: GUIDE_POPS.postBioSearch, ADD_PRODUCT_TO_MASONRY: GUIDE_POPS.productBioSearch },
  recommend: { ADD_PRODUCT_TO_POST: GUIDE_POPS.postBioRecommend, ADD_PRODUCT_TO_MASONRY: GUIDE_POPS.postBioRecommend },
  saved: { ADD_PRODUCT_TO_POST: GUIDE_POPS.postBioSaved, ADD_PRODUCT_TO_MASONRY: GUIDE_POPS.productBioSaved },
  converted: {
    ADD_PRODUCT_TO_POST: GUIDE_POPS.postRetailersLink,
    ADD_PRODUCT_TO_MASONRY: GUIDE_POPS.productRetailersLink,
  },
  picture: { ADD_PRODUCT_TO_POST: GUIDE_POPS.postVisualSearch, ADD_PRODUCT_TO_MASONRY: GUIDE_POPS.productVisualSearch },
}

/** Explains a list in which products are picked, the first time that the creator sees it. */
export const goToNewGuide = (list: keyof typeof POPS) => (dispatch: AppDispatch, getState: () => RootState) => {
  const { currentProductEditPosition, currentSearchPosition } = getState().editorPosition
  if (currentProductEditPosition !== 'FOR_BIO' || !currentSearchPosition) return
  void dispatch(checkGotItStep(POPS[list][currentSearchPosition]))
  if (list === 'saved' && currentSearchPosition === 'ADD_PRODUCT_TO_POST') {
    const eventData = { type: 'post' }
    trackPageExposure(dispatch, { eventName: 'add_pro_expo', spmCurr: 'vavorudi.bioedit.add_pro_area', eventData })
  }
}
