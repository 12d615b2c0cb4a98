import { latestOnly } from '@/actions/latestOnly'
import { whileBusy } from '@/actions/whileBusy'
import { requestFailure } from '@/core/client/requestFailure'
import { tellFailure } from '@/core/messages/tellFailure'
import { trackClick } from '@/core/tracking/track'
import {
  resetLinkCard,
  setCovertFailed,
  setCovertProductInfo,
  setCovertSuccess,
  setFetchingConvert,
} from '@/store/linkCovert'
import { type AppDispatch, createAppAsyncThunk } from '@/store/rootStore'
import type { Product } from '@/types/product'
import { getCommissionView, getEarnings } from '@/utils/commission'
import { RequestError } from '@/utils/RequestError'
import { askConversion } from './askConversion'

const conversion = latestOnly()
const whileConverting = whileBusy(setFetchingConvert)

/** Empties Home's link card, also of what is still to come. */
export const clearLinkCard = () => (dispatch: AppDispatch) => {
  conversion.stop()
  dispatch(resetLinkCard())
}

/** Turns the address of a product into the creator's own short link. */
export const getConvertResult = createAppAsyncThunk(
  'LinkCovert/getConvertResult',
  ({ url }: { url: string }, { dispatch }) =>
    whileConverting(dispatch, async () => {
      dispatch(setCovertFailed(false))
      try {
        const { data: product } = await askConversion(url, { signal: conversion.begin() })
        if (!product.shortUrl) throw new RequestError('The answer holds no link')
        reportLink(dispatch, url, product)
        dispatch(setCovertProductInfo(product))
        dispatch(setCovertFailed(false))
        dispatch(setCovertSuccess(true))
      } catch (error) {
        const failure = requestFailure(error)
        if (failure.isCutOff) dispatch(tellFailure(failure, 'OFFINTERENT'))
        else if (!failure.isCanceled && !failure.isTold) dispatch(setCovertFailed(true))
      }
    }),
)

function reportLink(dispatch: AppDispatch, url: string, { shortUrl, sku, commission }: Product) {
  const price = sku.price.price
  const earnings = getEarnings(commission, price)
  const hasEarnings = earnings !== '$0'
  trackClick(dispatch, {
    eventName: 'homepage_kelpalink_ctlink_click',
    spmCurr: 'vavorudi.homepage.kelpalink_ctlink_click',
    eventData: {
      chain_url: shortUrl,
      originalchain_url: url,
      Est_commission: hasEarnings ? '' : getCommissionView(commission, price, true).replace('%', ''),
      Est_earnings: hasEarnings ? earnings : '',
    },
  })
}
