import { useCallback, useEffect, useRef } from 'react'
import { setListTrackMap } from '@/actions/tracking/trackList'
import { cardHeight } from '@/components/products/ProductCard'
import { useAppDispatch } from '@/store/rootStore'
import type { Product } from '@/types/product'
import { type CampaignTab, cardSeen } from './cardEvents'

/** A card that only passes by was not looked at. */
const LOOKED_AT = 3000

/** Reports the cards that rest in full view, once the list has been scrolled. */
export function useSeenCards(products: Product[], place: CampaignTab) {
  const dispatch = useAppDispatch()
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])
  const hasScrolled = useRef(false)

  return useCallback(
    (offset: number, height: number) => {
      clearTimeout(timer.current)
      hasScrolled.current ||= offset > 0
      if (!hasScrolled.current) return
      const [first, end] = [Math.ceil(offset / cardHeight()), Math.floor((offset + height) / cardHeight())]
      timer.current = setTimeout(() => {
        const inView = products.slice(2 * first, 2 * end)
        const data = inView.map((product, index) => cardSeen(product, 2 * first + index, place))
        dispatch(setListTrackMap({ path: 'productSecond', data }))
      }, LOOKED_AT)
    },
    [products, place, dispatch],
  )
}
