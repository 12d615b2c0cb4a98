// No screen shows this.

import { useNavigation } from '@react-navigation/native'
import { goToClickDot, showActivityPop } from '@/actions/fission/activityPop'
import { clearPopInfo, setNeedFirstPop } from '@/store/activityPop'
import { useAppDispatch } from '@/store/rootStore'
import { setSignInJumpTo } from '@/store/userInfo'
import type { PopId } from '@/types/activityPop'
import { OpenPop } from './OpenPop'

/** Leads from Home into the programme: a guest to an account, a new creator to their tasks. */
export function ActivityPop() {
  const navigation = useNavigation()
  const dispatch = useAppDispatch()

  const steps: Record<PopId, () => void> = {
    firstInvite() {
      dispatch(setSignInJumpTo('Home'))
      navigation.navigate('SignUp')
      dispatch(setNeedFirstPop(true))
    },
    completeSignUp: () => void dispatch(showActivityPop('goQuestionsPop')),
    goQuestionsPop: () => void dispatch(showActivityPop('goPlatformPop')),
    goPlatformPop: () => navigation.navigate('Fission'),
  }

  return (
    <OpenPop
      goToNext={id => {
        dispatch(clearPopInfo())
        if (!id) return
        steps[id]()
        dispatch(goToClickDot(id))
      }}
      closePop={id => {
        if (id === 'firstInvite') dispatch(setNeedFirstPop(false))
        dispatch(clearPopInfo())
      }}
    />
  )
}
