import { useRef, useState } from 'react'
import { Keyboard, StyleSheet, View } from 'react-native'
import { registerAccount } from '@/actions/account/signUp'
import { useMoveOn } from '@/components/screens/useMoveOn'
import { pt } from '@/core/look/pt'
import { trackClick } from '@/core/tracking/track'
import { useAppDispatch } from '@/store/rootStore'
import type { ScreenProps } from '@/types/routes'
import { TITLE_CREATE_ACCOUNT } from '@/utils/accountTexts'
import { AccountPage } from './AccountPage'
import type { FormItemHandle } from './FormItem'
import { HeadView } from './HeadView'
import { MainButton } from './MainButton'
import { PassWordFormView } from './PassWordFormView'
import { UserNameFormView } from './UserNameFormView'

/** The last step of a sign-up. */
export function CreatAccount({ route }: ScreenProps<'CreatAccount'>) {
  const moveOn = useMoveOn()
  const dispatch = useAppDispatch()
  const { email = '', token = '' } = route.params ?? {}
  const nameField = useRef<FormItemHandle>(null)
  const passwordField = useRef<FormItemHandle>(null)
  const [username, setUsername] = useState('')
  const [password, setPassword] = useState('')
  const isComplete = username !== '' && password !== ''

  const registerUser = () => {
    if (!isComplete) return
    Keyboard.dismiss()
    trackClick(dispatch, { eventName: 'sign_up', spmCurr: 'vavorudi.su.sign_up_btn' })
    void dispatch(registerAccount({ username, password, email, token, emailRef: nameField, moveOn }))
  }

  return (
    <AccountPage head={<HeadView type="LEFT" tile={TITLE_CREATE_ACCOUNT} />}>
      <View style={styles.fields}>
        <UserNameFormView ref={nameField} onChange={setUsername} onSubmit={() => passwordField.current?.focus()} />
        <PassWordFormView ref={passwordField} onChange={setPassword} onSubmit={registerUser} />
      </View>
      <MainButton title="Create" onPress={registerUser} disabled={!isComplete} />
    </AccountPage>
  )
}

const styles = StyleSheet.create({
  // high enough for everything that may appear between the fields, so that the button keeps its place
  fields: { alignSelf: 'stretch', minHeight: pt(544), paddingTop: pt(48) },
})
