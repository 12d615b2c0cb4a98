import { useIsFocused, useNavigationState, useRoute } from '@react-navigation/native'
import { Fragment, type ReactNode, useState } from 'react'
import { useAppSelector } from '@/store/rootStore'
import { isSignedIn } from '@/store/userInfo'
import { StandIn } from './StandIn'
import { useAccountOnly } from './useAccountOnly'

interface VisitProps {
  /** Visitors and guests sign in first. */
  accountOnly?: boolean
  children: ReactNode
}

/**
 * A screen begins when it first comes to the front. It begins anew when its account was forgotten meanwhile, since all
 * that it showed has gone, and when it was opened again from a screen above it.
 */
export function Visit({ accountOnly = false, children }: VisitProps) {
  const { key } = useRoute()
  const isInFront = useIsFocused()
  const place = useNavigationState(({ routes }) => routes.findIndex(route => route.key === key))
  const forgotten = useAppSelector(state => state.userInfo.forgotten)
  const isAllowed = useAppSelector(state => !accountOnly || isSignedIn(state.userInfo.loginStatus))
  const [visit, setVisit] = useState({ count: 0, place: -1, forgotten })
  useAccountOnly(!isAllowed)

  const isOver = forgotten !== visit.forgotten
  if (isInFront && isAllowed && (isOver || place > visit.place)) setVisit({ count: visit.count + 1, place, forgotten })
  else if (place < visit.place) setVisit({ ...visit, place })

  const isOpen = visit.count > 0 && isAllowed && !(accountOnly && isOver)
  return isOpen ? <Fragment key={visit.count}>{children}</Fragment> : <StandIn />
}
