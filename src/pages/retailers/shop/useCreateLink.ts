import { setNewGuidData } from '@/actions/app/guide'
import { getConvertData } from '@/actions/retailers/convert'
import { useMoveOn } from '@/components/screens/useMoveOn'
import { useSignInFirst } from '@/components/screens/useSignInFirst'
import { trackClick } from '@/core/tracking/track'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { isSignedIn } from '@/store/userInfo'
import type { BubbleKey } from '@/utils/guideBubbles'

/** Turns the shop page in view into a link. Guests sign in first, then it goes on by itself. */
export function useCreateLink(url: string, bubble: BubbleKey) {
  const dispatch = useAppDispatch()
  const moveOn = useMoveOn()
  const hasAccount = useAppSelector(state => isSignedIn(state.userInfo.loginStatus))
  const signIn = useSignInFirst(createLink)

  function createLink(page = url) {
    setNewGuidData(bubble)
    trackClick(dispatch, { eventName: 'chain_retailer_detailer', spmCurr: 'vavorudi.retailer_det.chain' })
    if (hasAccount) void dispatch(getConvertData({ url: page, moveOn, isParseFailGenShort: true }))
    else signIn(page)
  }

  return () => createLink()
}
