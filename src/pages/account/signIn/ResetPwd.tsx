import { useRef, useState } from 'react'
import { Keyboard } from 'react-native'
import { identifyPassword } from '@/actions/account/emailLinks'
import { useMoveOn } from '@/components/screens/useMoveOn'
import { useAppDispatch } from '@/store/rootStore'
import type { ScreenProps } from '@/types/routes'
import { TITLE_RESETPASS } from '@/utils/accountTexts'
import { AccountPage } from './AccountPage'
import { HeadView } from './HeadView'
import { MainButton } from './MainButton'
import { PassWordFormView } from './PassWordFormView'
import { TitleView } from './TitleView'

/** Sets a new password for whoever came by a mailed link. */
export function ResetPwd({ route }: ScreenProps<'ResetPwd'>) {
  const moveOn = useMoveOn()
  const dispatch = useAppDispatch()
  const { token = '' } = route.params ?? {}
  const [password, setPassword] = useState('')
  /** The password to which nobody has answered. */
  const unanswered = useRef('')

  const reset = async () => {
    if (!password) return
    Keyboard.dismiss()
    const isSentAgain = password === unanswered.current
    const isUnanswered = await dispatch(identifyPassword({ token, password, isSentAgain, moveOn })).unwrap()
    unanswered.current = isUnanswered ? password : ''
  }

  return (
    <AccountPage head={<HeadView type="LEFT" />}>
      <TitleView title={TITLE_RESETPASS} />
      <PassWordFormView onChange={setPassword} onSubmit={reset} />
      <MainButton title="Reset" onPress={reset} disabled={!password} />
    </AccountPage>
  )
}
