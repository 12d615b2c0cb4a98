import { goToNewGuide } from '@/actions/product/goToNewGuide'
import { whileBusy } from '@/actions/whileBusy'
import { requestFailure } from '@/core/client/requestFailure'
import { showNoCancelModal } from '@/core/messages/showModal'
import type { MoveOn } from '@/core/moveOn'
import { trackClick, trackPageExposure } from '@/core/tracking/track'
import { setConvertData, setConvertDataError, setFetchingConvert } from '@/store/convert'
import { editedPost } from '@/store/editedPost'
import { setCurrentProductEditType } from '@/store/editorPosition'
import { setConvertedProducts, setCurrentEditProduct } from '@/store/product'
import { type AppDispatch, createAppAsyncThunk } from '@/store/rootStore'
import { hasFoundProduct } from '@/utils/hasFoundProduct'
import { askConversion } from './askConversion'

const busy = whileBusy(setFetchingConvert)

interface Conversion {
  /** Of the shop page that is open. */
  url: string
  moveOn: MoveOn
  /** Gives a short link also for a page on which no product is found. */
  isParseFailGenShort?: boolean
}

/** Turns the address of a shop page into a product that earns. For a post or the shop, a list to pick from opens. */
export const getConvertData = createAppAsyncThunk(
  'Convert/getConvertData',
  async ({ url, moveOn, isParseFailGenShort }: Conversion, { dispatch, getState }) => {
    const { currentProductEditPosition, currentSearchPosition } = getState().editorPosition
    const isForBio = currentProductEditPosition === 'FOR_BIO'
    const isShown = currentProductEditPosition === 'FOR_REATILERS_SHOW'
    const wishes = {
      purpose: 'shop page',
      ...(isParseFailGenShort && { isParseFailGenShort }),
      ...(isShown && { isAsyncCrawl: true }),
      ...(isForBio && currentSearchPosition === 'ADD_PRODUCT_TO_POST' && { postId: editedPost(getState())?.id }),
    }
    try {
      const answer = await busy(dispatch, () => askConversion(url, wishes))
      dispatch(setConvertData(answer))
      if (!hasFoundProduct(answer.data)) return

      dispatch(setCurrentEditProduct({ data: answer.data }))
      if (isShown) dispatch(setCurrentProductEditType('FOR_NO_EDIT'))
      if (!isForBio) return
      dispatch(setCurrentProductEditType('FOR_EDIT_AND_SAVE'))
      dispatch(setConvertedProducts(answer))
      moveOn(screen => screen.navigate('BioConvertProductList'))
      dispatch(goToNewGuide('BioConvertProductList'))
    } catch (error) {
      if (requestFailure(error).isCanceled) return
      dispatch(setConvertDataError(true))
      tellFailure(dispatch)
    }
  },
)

function tellFailure(dispatch: AppDispatch) {
  const title = 'Unexpected error'
  const desc = 'we encountered an unexpected error. Please try again.'
  const clicked = { eventName: 'retailer_alter_btn', spmCurr: 'vavorudi.retailer_det.alert_btn' }
  showNoCancelModal({ title, desc, okText: 'ok', onOk: () => trackClick(dispatch, clicked) })
  const eventData = { resCode: title, resDes: desc }
  trackPageExposure(dispatch, { eventName: 'retailer_alert', spmCurr: 'vavorudi.retailer_det.alert', eventData })
}
