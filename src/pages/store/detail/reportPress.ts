/*
 * Builds a thunk for one control and one product: it looks the product up in recommendMap when
 * dispatched, and names both the event and its spm after the control.
 */
import { trackClick } from '@/core/tracking/track'
import { getProductDetailExData } from '@/core/tracking/trackEventData'
import type { AppDispatch, RootState } from '@/store/rootStore'
import type { Id } from '@/types/common'

/** A press on one of a product page's own controls. */
export const reportPress =
  (control: 'saved' | 'add_shop' | 'buy_now', key: Id) => (dispatch: AppDispatch, getState: () => RootState) => {
    const entry = getState().kelpaStore.recommendMap[key]
    // A key without an entry reports nothing.
    if (!entry) return
    const eventData = getProductDetailExData(entry.productItem.item)
    trackClick(dispatch, { eventName: `stpd_${control}`, spmCurr: `vavorudi.stpd.${control}`, eventData })
  }
