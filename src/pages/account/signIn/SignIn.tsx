import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect, useRef, useState } from 'react'
import { Keyboard, StyleSheet, Text } from 'react-native'
import { leaveSignIn, setLoginCallBackArrTemp } from '@/actions/account/session'
import { auth } from '@/actions/account/signIn'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { useMoveOn } from '@/components/screens/useMoveOn'
import { showErrorNotificationFeedback } from '@/core/haptics'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { trackClick } from '@/core/tracking/track'
import { FieldError } from '@/pages/account/FieldError'
import { useAppStore } from '@/store/rootStore'
import { isSignedIn, setSignInJumpTo } from '@/store/userInfo'
import type { ScreenProps } from '@/types/routes'
import {
  ERROR_SIGNIN,
  LPLACEHOLDER_EMAIL,
  PLACEHOLDER_EMAIL,
  PLACEHOLDER_PASS,
  TITLE_SIGNIN,
} from '@/utils/accountTexts'
import { AccountPage } from './AccountPage'
import { AppleView } from './AppleView'
import { FormItem, type FormItemHandle } from './FormItem'
import { HeadView } from './HeadView'
import { MainButton } from './MainButton'
import { OtherWay } from './OtherWay'
import { TitleView } from './TitleView'

export function SignIn({ navigation }: ScreenProps<'SignIn'>) {
  const moveOn = useMoveOn()
  const { dispatch, getState } = useAppStore()
  const passwordField = useRef<FormItemHandle>(null)
  const [email, setEmail] = useState('')
  const [password, setPassword] = useState('')
  const [error, setError] = useState('')
  /** A link may lead here who is signed in. */
  const [hadAccount] = useState(() => isSignedIn(getState().userInfo.loginStatus))

  useFocusEffect(
    useCallback(() => {
      setEmail('')
      setPassword('')
      setError('')
    }, []),
  )

  // Its login may have been answered while another screen lay over it.
  useFocusEffect(
    useCallback(() => {
      if (!hadAccount && isSignedIn(getState().userInfo.loginStatus)) navigation.dispatch(leaveSignIn)
    }, [hadAccount, navigation, getState]),
  )

  // What waited for this sign-in, and where it was to lead, must not come with a later one.
  useEffect(
    () =>
      navigation.addListener('beforeRemove', () => {
        dispatch(setSignInJumpTo(''))
        setLoginCallBackArrTemp([])
      }),
    [navigation, dispatch],
  )

  const setErrorText = (text: string) => {
    setError(text)
    if (text) showErrorNotificationFeedback()
  }

  const login = () => {
    Keyboard.dismiss()
    if (!email || !password) {
      setErrorText(ERROR_SIGNIN)
      setPassword('')
      return
    }
    trackClick(dispatch, { eventName: 'sign_in', spmCurr: 'vavorudi.si.singnin' })
    void dispatch(auth({ username: email, password, moveOn, setPassword, setErrorText }))
  }

  const resetPassword = () => {
    trackClick(dispatch, { eventName: 'reset_password_jump', spmCurr: 'vavorudi.si.fp_btn' })
    navigation.navigate('ResetEmail')
  }

  const signUp = () => {
    trackClick(dispatch, { eventName: 'sign_up_jump', spmCurr: 'vavorudi.si.singnup' })
    navigation.navigate('SignUp')
  }

  return (
    <AccountPage head={<HeadView />} foot={<AppleView />}>
      <TitleView title={TITLE_SIGNIN} style={styles.title} />
      <FormItem
        value={email}
        onChangeText={setEmail}
        placeholder={PLACEHOLDER_EMAIL}
        longplaceholder={LPLACEHOLDER_EMAIL}
        isdefaultStyle
        autoComplete="username"
        textContentType="username"
        keyboardType="email-address"
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => passwordField.current?.focus()}
      />
      <FormItem
        ref={passwordField}
        value={password}
        onChangeText={setPassword}
        placeholder={PLACEHOLDER_PASS}
        isPassWord
        isdefaultStyle
        autoComplete="current-password"
        textContentType="password"
        returnKeyType="go"
        onSubmitEditing={login}
        style={error !== '' && styles.aboveError}
      />
      <FieldError text={error} style={styles.error} />
      <MainButton title="Sign in" onPress={login} style={error ? styles.belowError : styles.button} />
      <DefaultButton onPress={resetPassword} style={styles.forgot}>
        <Text style={styles.forgotText}>Forgot password?</Text>
      </DefaultButton>
      <OtherWay question="Don’t have an account?" answer="Sign up." onPress={signUp} />
    </AccountPage>
  )
}

const styles = StyleSheet.create({
  title: { marginTop: pt(150) },
  aboveError: { marginBottom: pt(14) },
  error: { alignSelf: 'stretch', marginHorizontal: pt(32) },
  button: { marginTop: pt(28) },
  belowError: { marginTop: pt(18) },
  forgot: { marginTop: pt(32), borderBottomWidth: pt(1), borderColor: COLORS.black2 },
  forgotText: { ...FONTS.SFProText700, fontSize: pt(26), lineHeight: pt(34), color: COLORS.black2 },
})
