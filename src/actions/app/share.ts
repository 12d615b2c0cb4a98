import { _get } from '@/core/client/client'
import { requestFailure } from '@/core/client/requestFailure'
import { segment } from '@/core/client/segment'
import { showMention } from '@/core/messages/showMention'
import { trackClick } from '@/core/tracking/track'
import { publishedPage } from '@/store/editor'
import { type AppDispatch, createAppAsyncThunk, type RootState, rootStore } from '@/store/rootStore'
import { setFetchingShareImg, setShareCard } from '@/store/share'
import type { ShareCard } from '@/types/share'
import { shareCard } from '@/utils/answers/share'
import { RequestError } from '@/utils/RequestError'
import { getTrackInfo, type ShareFrom } from '@/utils/shareEvents'

export const SHARE_CARD_TYPE = { POST: 'POST', PRODUCT: 'PRODUCT', BIO: 'BIO', COLLECTION: 'COLLECTION' } as const

export interface ShareCardRequest {
  type: keyof typeof SHARE_CARD_TYPE
  /** Of the post or collection; a product's `skuProductId`. */
  id?: string
  /** The card to save or to hand on, rather than the one to look at. */
  fixed?: boolean
  productFrom?: string
}

let newestRequest = ''

export const tellNoCard = (dispatch: AppDispatch) =>
  void dispatch(showMention({ mentionText: 'The card can’t be loaded. Please try again.', isUrgent: true }))

/** Has the server draw a card; without one the creator is told, and the answer is an empty record. */
export const getShareCard = createAppAsyncThunk(
  'Share/getShareCard',
  async (card: ShareCardRequest, { dispatch, getState, requestId }): Promise<Partial<ShareCard>> => {
    const { type, fixed = false } = card
    newestRequest = requestId
    dispatch(setFetchingShareImg(true))
    if (type === 'PRODUCT') dispatch(setShareCard({}))
    const apiUrl = `/kelpa/v2/bio/card/${segment(type.toLowerCase())}`
    let drawn: ShareCard | undefined
    try {
      const answer = await _get({ apiUrl, bio: true, data: cardQuery(card, getState()) }, shareCard)
      if (!answer.url) throw new RequestError('The answer holds no card')
      drawn = answer
    } catch (error) {
      const { isCanceled, isTold } = requestFailure(error)
      if (!isCanceled && !isTold) dispatch(tellNoCard)
    }
    if (newestRequest === requestId) {
      // The page's card to hand on is not the one to look at.
      if (!drawn || type !== 'BIO' || !fixed) dispatch(setShareCard(drawn ?? {}))
      dispatch(setFetchingShareImg(false))
    }
    return drawn ?? {}
  },
)

function cardQuery({ type, id = '', fixed = false, productFrom = 'Shelves' }: ShareCardRequest, state: RootState) {
  return {
    ...(type === 'POST' && { postId: id }),
    ...(type === 'PRODUCT' && { productId: id }),
    ...(type === 'COLLECTION' && { collectionId: id }),
    userId: state.userInfo.userInfoData.data?.id ?? '',
    templateId: state.editor.myTemplateDetail.data?.id ?? 0,
    fixed,
    ...(type === 'PRODUCT' && { productFrom }),
  }
}

/** Reports a press in a share sheet, or the saving of a card. */
export function trackShare(action: string, from: ShareFrom, reqId = '') {
  const event = getTrackInfo(from, action)
  if (event) trackClick(rootStore.dispatch, { ...event, eventData: sharedThing(from, reqId) })
}

function sharedThing(from: ShareFrom, reqId: string) {
  if (from === 'product') return { product_id: reqId }
  if (from === 'collection') return { bio_collection_id: reqId }
  if (from === 'bioEditPost' || from === 'collectionPost') return undefined
  const page = publishedPage(rootStore.getState())
  return { template_id: page?.parentId ?? '', bio_template_id: page?.id ?? '' }
}
