import { trackClick, trackPageExposure } from '@/core/tracking/track'
import { isUnpublished } from '@/pages/bio/isUnpublished'
import type { AppDispatch, RootState } from '@/store/rootStore'
import type { FeedEntry } from '@/types/feed'

type Report = (dispatch: AppDispatch, getState: () => RootState) => void

const productId = (entry: FeedEntry) => (entry.type === 'Product' ? entry.data.sku.skuProductId : undefined)

/** A press on the icon in the corner of a tile. */
export const trackManaging =
  (entry: FeedEntry, index: number): Report =>
  (dispatch, getState) => {
    const { collections, editor } = getState()
    const page = editor.myTemplateDetail.data
    const isDeletion = isUnpublished(entry) && !collections.changeClickCollection
    const [eventName, area] = isDeletion ? ['edit_post_del_click', 'del_btn'] : ['edit_post_fun_click', 'fun_btn']
    trackClick(dispatch, {
      eventName,
      spmCurr: `vavorudi.bioedit.${area}.${entry.type === 'Product' ? 1 : index + 1}`,
      eventData: {
        template_id: page?.id,
        bio_template_id: page?.bioId,
        post_id: entry.id,
        product_id: productId(entry),
        bio_product_id: productId(entry),
      },
    })
    if (isDeletion || collections.changeClickCollection) return
    trackPageExposure(dispatch, {
      eventName: 'edit_post_pic_click',
      spmCurr: 'vavorudi.bioedit.fun_area',
      eventData: { template_id: page?.parentId, bio_template_id: page?.id, post_id: entry.id },
    })
  }

/** A press on "Add products". */
export const trackAddingProducts =
  (entry: FeedEntry, index: number): Report =>
  (dispatch, getState) => {
    const page = getState().editor.myTemplateDetail.data
    trackClick(dispatch, {
      eventName: 'edit_post_add_pid_click',
      spmCurr: `vavorudi.bioedit.add_pid_btn.${index + 1}`,
      eventData: {
        template_id: page?.parentId,
        bio_template_id: page?.id,
        post_id: entry.id,
        ...(entry.type === 'Post' && { product_id: entry.data.id, bio_product_id: entry.data.sourcesId }),
      },
    })
    trackPageExposure(dispatch, {
      eventName: 'add_pro_expo',
      spmCurr: 'vavorudi.bioedit.add_pro_area',
      eventData: { type: 'product' },
    })
  }
