import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { editUserInfo } from '@/actions/account/signIn'
import { useMoveOn } from '@/components/screens/useMoveOn'
import { pt } from '@/core/look/pt'
import { trackClick } from '@/core/tracking/track'
import { useAppDispatch } from '@/store/rootStore'
import { TITLE_APPLE_SIGNUP } from '@/utils/accountTexts'
import { AccountPage } from './AccountPage'
import { HeadView } from './HeadView'
import { MainButton } from './MainButton'
import { TitleView } from './TitleView'
import { UserNameFormView } from './UserNameFormView'

/** Whoever signs in with Apple for the first time chooses a user name here. */
export function AppleLog() {
  const moveOn = useMoveOn()
  const dispatch = useAppDispatch()
  const [username, setUsername] = useState('')

  const save = () => {
    if (!username) return
    trackClick(dispatch, { eventName: 'continue_btn', spmCurr: 'vavorudi.sua.send_btn' })
    void dispatch(editUserInfo({ username, moveOn }))
  }

  return (
    <AccountPage head={<HeadView type="LEFT" />}>
      <TitleView title={TITLE_APPLE_SIGNUP} style={styles.title} />
      <UserNameFormView onChange={setUsername} onSubmit={save} />
      <MainButton title="Continue" onPress={save} disabled={!username} style={styles.button} />
    </AccountPage>
  )
}

const styles = StyleSheet.create({
  title: { marginTop: pt(150) },
  button: { marginTop: pt(30) },
})
