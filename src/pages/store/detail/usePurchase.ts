import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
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
  const hasAccount = useAppSelector(
    ({ userInfo }) => isSignedIn(userInfo.loginStatus) && !!userInfo.userInfoData.data?.id,
  )
  const [isBrowsing, setIsBrowsing] = useState(false)
  const [isWaiting, setIsWaiting] = useState(false)
  useCoverAtChange(isBrowsing)

  function buy() {
    if (!hasAccount) {
      setIsWaiting(true)
      navigation.navigate('SignIn')
      return
    }
    dispatch(reportPress('buy_now', item.sku.skuProductId))
    if (item.inAppBrowser) setIsBrowsing(true)
    else void openLink(link)
  }

  const goOn = useEffectEvent(() => {
    if (!isWaiting) return
    setIsWaiting(false)
    buy()
  })
  useEffect(() => {
    if (hasAccount) goOn()
  }, [hasAccount])

  return { link, buy, isBrowsing, leaveShop: () => setIsBrowsing(false) }
}
