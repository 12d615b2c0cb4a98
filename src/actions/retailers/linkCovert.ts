import { requestFailure } from '@/core/client/requestFailure'
import { tellFailure } from '@/core/messages/tellFailure'
import { trackClick } from '@/core/tracking/track'
import { setCovertFailed, setCovertProductInfo, setCovertSuccess, setFetchingConvert } from '@/store/linkCovert'
import { createAppAsyncThunk } from '@/store/rootStore'
import { getCommissionView, getEarnings } from '@/utils/commission'
import { RequestError } from '@/utils/RequestError'
import { askConversion } from './askConversion'

/** Turns the address of a product into the creator's own short link. */
export const getConvertResult = createAppAsyncThunk(
  'LinkCovert/getConvertResult',
  async ({ url }: { url: string }, { dispatch, getState }) => {
    /** The card may have been emptied since, for another address. */
    const isWanted = () => getState().linkCovert.fetchingConvert
    dispatch(setFetchingConvert(true))
    dispatch(setCovertFailed(false))
    try {
      const { data: product } = await askConversion(url)
      if (!isWanted()) return
      if (!product.shortUrl) throw new RequestError('The answer holds no link')

      const price = product.sku.price.price
      const earnings = getEarnings(product.commission, price)
      const hasEarnings = earnings !== '$0'
      trackClick(dispatch, {
        eventName: 'homepage_kelpalink_ctlink_click',
        spmCurr: 'vavorudi.homepage.kelpalink_ctlink_click',
        eventData: {
          chain_url: product.shortUrl,
          originalchain_url: url,
          Est_commission: hasEarnings ? '' : getCommissionView(product.commission, price, true).replace('%', ''),
          Est_earnings: hasEarnings ? earnings : '',
        },
      })
      dispatch(setCovertProductInfo(product))
      dispatch(setCovertFailed(false))
      dispatch(setCovertSuccess(true))
    } catch (error) {
      const failure = requestFailure(error)
      if (failure.isCanceled || !isWanted()) return
      if (failure.isCutOff) dispatch(tellFailure(failure, 'OFFINTERENT'))
      else dispatch(setCovertFailed(true))
    }
    dispatch(setFetchingConvert(false))
  },
)
