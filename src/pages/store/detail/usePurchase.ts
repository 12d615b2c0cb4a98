/*
 * Sends a press on to the shop by one of three ways: sign-in for a guest, the page's own browser,
 * or openLink. The caller draws that browser from isBrowsing and ends it with leaveShop.
 */
import { useState } from 'react'
import { useSignInFirst } from '@/components/screens/useSignInFirst'
import { useCoverAtChange } from '@/core/lastTap'
import { openLink } from '@/core/openLink'
import { productLink } from '@/core/productLink'
import type { OpenedProduct } from '@/store/kelpaStore'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { creatorId, isSignedIn } from '@/store/userInfo'
import { reportPress } from './reportPress'

/** Leads to the product's shop, inside the app where that is possible. Guests sign in first, then it goes on by itself. */
export function usePurchase(item: OpenedProduct['item']) {
  const dispatch = useAppDispatch()
  const link = useAppSelector(state => productLink(item, creatorId(state)))
  const hasAccount = useAppSelector(({ userInfo }) => isSignedIn(userInfo.loginStatus))
  const [isBrowsing, setIsBrowsing] = useState(false)
  // buy and signIn refer to each other; the hoisted function declaration allows this.
  const signIn = useSignInFirst(buy)
  useCoverAtChange(isBrowsing)

  function buy() {
    // A guest leaves before the report, so a press counts only once buy runs with an account.
    if (!hasAccount) {
      signIn()
      return
    }
    dispatch(reportPress('buy_now', item.sku.skuProductId))
    if (item.inAppBrowser) setIsBrowsing(true)
    else void openLink(link)
  }

  return { link, buy, isBrowsing, leaveShop: () => setIsBrowsing(false) }
}
