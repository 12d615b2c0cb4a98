import { useRef, useState } from 'react'
import { Keyboard } from 'react-native'
import { identifyEmail } from '@/actions/account/emailLinks'
import { useMoveOn } from '@/components/screens/useMoveOn'
import { trackClick } from '@/core/tracking/track'
import { useAppDispatch } from '@/store/rootStore'
import { TITLE_RESETPASS } from '@/utils/accountTexts'
import { AccountPage } from './AccountPage'
import { checkEmail } from './accountChecks'
import { EmailField } from './EmailField'
import type { FormItemHandle } from './FormItem'
import { HeadView } from './HeadView'
import { MainButton } from './MainButton'
import { TitleView } from './TitleView'

/** Has a link mailed with which a forgotten password can be replaced. */
export function ResetEmail() {
  const moveOn = useMoveOn()
  const dispatch = useAppDispatch()
  const emailRef = useRef<FormItemHandle>(null)
  const [email, setEmail] = useState('')
  /** The address looks right, and the service has not refused it. */
  const [emailDone, setEmailDone] = useState(false)

  const change = (text: string) => {
    setEmail(text)
    setEmailDone(checkEmail(text).success)
  }

  const send = () => {
    if (!emailDone) return
    Keyboard.dismiss()
    trackClick(dispatch, { eventName: 'reset_password_send', spmCurr: 'vavorudi.rp.rp_btn' })
    void dispatch(identifyEmail({ email, emailRef, setEmailDone, moveOn }))
  }

  return (
    <AccountPage head={<HeadView type="LEFT" />}>
      <TitleView title={TITLE_RESETPASS} />
      <EmailField ref={emailRef} value={email} onChangeText={change} onSubmit={send} />
      <MainButton title="Send Email" onPress={send} disabled={!emailDone} />
    </AccountPage>
  )
}
