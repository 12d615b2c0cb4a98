import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { showActivityPop } from '@/actions/fission/activityPop'
import { clearPopInfo } from '@/store/activityPop'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import type { PopId } from '@/types/activityPop'
import { QUESTIONS_STATUS } from '@/types/referralCodes'
import { OpenPop } from './OpenPop'

const NEXT: { [Id in PopId | '']?: PopId } = { completeSignUp: 'goQuestionsPop', goQuestionsPop: 'goPlatformPop' }

/** Leads a new creator into the programme before they see their tasks. */
export function Modal() {
  const navigation = useNavigation()
  const dispatch = useAppDispatch()
  const isAsked = useAppSelector(state => state.activityPop.getCurrentQuestionSatus === QUESTIONS_STATUS.UNDONE)

  useEffect(() => {
    if (isAsked) void dispatch(showActivityPop('completeSignUp'))
  }, [isAsked, dispatch])

  return (
    <OpenPop
      goToNext={id => {
        const next = NEXT[id]
        void dispatch(next ? showActivityPop(next) : clearPopInfo())
      }}
      closePop={id => {
        dispatch(clearPopInfo())
        if (id !== 'goPlatformPop') navigation.goBack()
      }}
    />
  )
}
