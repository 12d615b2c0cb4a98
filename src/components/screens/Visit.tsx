import { useIsFocused, useNavigation, useNavigationState, useRoute } from '@react-navigation/native'
import { Fragment, type ReactNode, useEffect, useState } from 'react'
import { useAppSelector } from '@/store/rootStore'
import { accountId, isSignedIn } from '@/store/userInfo'
import { StandIn } from './StandIn'
import { useAccountOnly } from './useAccountOnly'

interface VisitProps {
  /** Visitors and guests sign in first. */
  accountOnly?: boolean
  /** Goes on with something that was chosen on a screen below. */
  continues?: boolean
  children: ReactNode
}

/**
 * A screen begins when it first comes to the front. It begins anew when its account was forgotten meanwhile, since all
 * that it showed has gone, and when it was opened again from a screen above it. Where that would make no sense, it leads
 * back: what it went on with has gone too, or somebody else has signed in.
 */
export function Visit({ accountOnly = false, continues = false, children }: VisitProps) {
  const navigation = useNavigation()
  const { key } = useRoute()
  const isInFront = useIsFocused()
  const place = useNavigationState(({ routes }) => routes.findIndex(route => route.key === key))
  const isTab = useNavigationState(({ type }) => type === 'tab')
  const forgotten = useAppSelector(state => state.userInfo.forgotten)
  const account = useAppSelector(state => accountId(state.userInfo))
  const isAllowed = useAppSelector(state => !accountOnly || isSignedIn(state.userInfo.loginStatus))
  const [visit, setVisit] = useState({ count: 0, place: -1, forgotten, account })
  useAccountOnly(!isAllowed)

  const isOver = forgotten !== visit.forgotten
  const isOthers = accountOnly && !isTab && visit.account !== undefined && visit.account !== account
  const leadsBack = isInFront && isAllowed && isOver && visit.count > 0 && (continues || isOthers)
  useEffect(() => {
    if (leadsBack) navigation.goBack()
  }, [leadsBack, navigation])

  const begins = isInFront && isAllowed && !leadsBack && (isOver || place > visit.place)
  if (begins) setVisit({ count: visit.count + 1, place, forgotten, account })
  else if (place < visit.place) setVisit({ ...visit, place })

  const isOpen = visit.count > 0 && isAllowed && !(accountOnly && isOver)
  return isOpen ? <Fragment key={visit.count}>{children}</Fragment> : <StandIn />
}
