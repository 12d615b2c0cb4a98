import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { setLoginCallBackArrTemp } from '@/actions/account/session'
import { useCoverAtChange } from '@/core/lastTap'
import { openLink } from '@/core/openLink'
import { productLink } from '@/core/productLink'
import { creatorId } from '@/store/creatorId'
import type { OpenedProduct } from '@/store/kelpaStore'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { isSignedIn } from '@/store/userInfo'
import { reportPress } from './reportPress'

/** Leads to the product's shop, inside the app where that is possible. Guests sign in first, then it goes on by itself. */
export function usePurchase(item: OpenedProduct['item']) {
  const navigation = useNavigation()
  const dispatch = useAppDispatch()
  const link = useAppSelector(state => productLink(item, creatorId(state)))
  const hasAccount = useAppSelector(({ userInfo }) => isSignedIn(userInfo.loginStatus))
  const [isBrowsing, setIsBrowsing] = useState(false)
  const [goesOn, setGoesOn] = useState(false)
  useCoverAtChange(isBrowsing)

  function buy() {
    if (!hasAccount) {
      setLoginCallBackArrTemp([() => setGoesOn(true)])
      navigation.navigate('SignIn')
      return
    }
    dispatch(reportPress('buy_now', item.sku.skuProductId))
    if (item.inAppBrowser) setIsBrowsing(true)
    else void openLink(link)
  }

  // The link is the account's own by now.
  const goOn = useEffectEvent(buy)
  useEffect(() => {
    if (!goesOn) return
    setGoesOn(false)
    goOn()
  }, [goesOn])

  return { link, buy, isBrowsing, leaveShop: () => setIsBrowsing(false) }
}
