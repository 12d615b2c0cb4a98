import { latestOnly } from '@/actions/latestOnly'
import { goToNewGuide } from '@/actions/product/goToNewGuide'
import { whileBusy } from '@/actions/whileBusy'
import { requestFailure } from '@/core/client/requestFailure'
import { showNoCancelModal } from '@/core/messages/showModal'
import type { MoveOn } from '@/core/moveOn'
import { trackAlert, trackClick } from '@/core/tracking/track'
import { resetConvertData, setConvertData, setFetchingConvert } from '@/store/convert'
import { setCurrentProductEditType } from '@/store/editorPosition'
import { editedPost } from '@/store/post'
import { setConvertedProducts, setCurrentEditProduct } from '@/store/product'
import { type AppDispatch, createAppAsyncThunk, type RootState } from '@/store/rootStore'
import type { ConvertAnswer } from '@/types/product'
import { hasFoundProduct } from '@/utils/hasFoundProduct'
import { askConversion } from './askConversion'

interface Conversion {
  /** Of the shop page that is open. */
  url: string
  moveOn: MoveOn
  /** Gives a short link also for a page on which no product is found. */
  isParseFailGenShort?: boolean
}

const conversion = latestOnly()
const whileConverting = whileBusy(setFetchingConvert)

/** Drops what a shop page was turned into, or is still to be: whoever leaves the shop no longer waits for it. */
export const forgetConversion = () => (dispatch: AppDispatch) => {
  conversion.stop()
  dispatch(resetConvertData())
}

/** Turns the address of a shop page into a product that earns. For a post or the shop, a list to pick from opens. */
export const getConvertData = createAppAsyncThunk(
  'Convert/getConvertData',
  ({ url, moveOn, isParseFailGenShort }: Conversion, { dispatch, getState }) => {
    const { currentProductEditPosition, currentSearchPosition } = getState().editorPosition
    const wishes = {
      signal: conversion.begin(),
      quiet: true, // every failure gets an alert of its own
      ...(isParseFailGenShort && { isParseFailGenShort }),
      ...(currentProductEditPosition === 'FOR_REATILERS_SHOW' && { isAsyncCrawl: true }),
      ...(currentProductEditPosition === 'FOR_BIO' &&
        currentSearchPosition === 'ADD_PRODUCT_TO_POST' && { postId: editedPost(getState())?.id }),
    }
    return whileConverting(dispatch, async () => {
      try {
        dispatch(takeAnswer(await askConversion(url, wishes), moveOn))
      } catch (error) {
        if (!requestFailure(error).isCanceled) showUnexpectedError(dispatch)
      }
    })
  },
)

const takeAnswer = (answer: ConvertAnswer, moveOn: MoveOn) => (dispatch: AppDispatch, getState: () => RootState) => {
  const position = getState().editorPosition.currentProductEditPosition
  dispatch(setConvertData(answer))
  if (!hasFoundProduct(answer.data)) return

  dispatch(setCurrentEditProduct({ data: answer.data }))
  if (position === 'FOR_REATILERS_SHOW') dispatch(setCurrentProductEditType('FOR_NO_EDIT'))
  if (position !== 'FOR_BIO') return
  dispatch(setCurrentProductEditType('FOR_EDIT_AND_SAVE'))
  moveOn(screen => {
    dispatch(setConvertedProducts(answer))
    screen.navigate('BioConvertProductList')
    dispatch(goToNewGuide('BioConvertProductList'))
  })
}

function showUnexpectedError(dispatch: AppDispatch) {
  const failure = { title: 'Unexpected error', desc: 'we encountered an unexpected error. Please try again.' }
  const clicked = { eventName: 'retailer_alter_btn', spmCurr: 'vavorudi.retailer_det.alert_btn' }
  showNoCancelModal({ ...failure, okText: 'ok', onOk: () => trackClick(dispatch, clicked) })
  trackAlert(dispatch, { eventName: 'retailer_alert', spmCurr: 'vavorudi.retailer_det.alert' }, failure)
}
