import { useCallback } from 'react'
import { setListTrackMap } from '@/actions/tracking/trackList'
import { useSeenRange } from '@/components/lists/useSeenRange'
import { cardHeight } from '@/components/products/ProductCard'
import { useAppDispatch } from '@/store/rootStore'
import type { Product } from '@/types/product'
import { type CampaignTab, cardSeen } from './cardEvents'

/** Reports the cards that rest in full view, once the list has been scrolled. */
export function useSeenCards(products: Product[], place: CampaignTab) {
  const dispatch = useAppDispatch()
  return useSeenRange(
    useCallback(
      (top: number, bottom: number) => {
        const [first, end] = [Math.ceil(top / cardHeight()), Math.floor(bottom / cardHeight())]
        const inView = products.slice(2 * first, 2 * end)
        const data = inView.map((product, index) => cardSeen(product, 2 * first + index, place))
        dispatch(setListTrackMap({ path: 'productSecond', data }))
      },
      [products, place, dispatch],
    ),
  )
}
