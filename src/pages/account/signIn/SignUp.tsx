import { useRef, useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { sendEmailCode } from '@/actions/account/signUp'
import { useKeyboardShown } from '@/components/fields/useKeyboardShown'
import { useMoveOn } from '@/components/screens/useMoveOn'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { trackClick } from '@/core/tracking/track'
import { documentUrl } from '@/pages/account/documentUrl'
import { useAppDispatch } from '@/store/rootStore'
import type { ScreenProps } from '@/types/routes'
import { TITLE_SIGNUP } from '@/utils/accountTexts'
import { AccountPage } from './AccountPage'
import { checkEmail } from './accountChecks'
import { EmailField } from './EmailField'
import type { FormItemHandle } from './FormItem'
import { HeadView } from './HeadView'
import { MainButton } from './MainButton'
import { OtherWay } from './OtherWay'
import { SwitchSheet } from './SwitchSheet'
import { TitleView } from './TitleView'

/** The first step of a sign-up: an e-mail address, to which a code is sent. */
export function SignUp({ navigation }: ScreenProps<'SignUp'>) {
  const moveOn = useMoveOn()
  const dispatch = useAppDispatch()
  const isKeyboardShown = useKeyboardShown()
  const emailRef = useRef<FormItemHandle>(null)
  const [email, setEmail] = useState('')
  /** The service knows the address already, or refuses it: from here the way leads to "SignIn". */
  const [btnSignin, setBtnSignin] = useState(false)
  const isFine = checkEmail(email).success

  const changeEmail = (typed: string) => {
    setEmail(typed)
    setBtnSignin(false)
  }

  const goVerificationCode = () => {
    if (isFine) void dispatch(sendEmailCode({ email, emailRef, moveOn, setBtnSignin }))
  }

  const goSignIn = () => navigation.popTo('SignIn')

  const signInInstead = () => {
    trackClick(dispatch, { eventName: 'sign_in_jump', spmCurr: 'vavorudi.su.sign_in_jp' })
    navigation.navigate('SignIn')
  }

  const read = (name: 'terms' | 'privacy') => {
    trackClick(dispatch, { eventName: 'user_terms', spmCurr: 'vavorudi.su.user_terms' })
    navigation.navigate('PreviewPdf', { url: documentUrl(name) })
  }

  return (
    <AccountPage head={<HeadView type="LEFT" tile={isKeyboardShown ? TITLE_SIGNUP : ''} />}>
      {isKeyboardShown ? <View style={styles.space} /> : <TitleView title={TITLE_SIGNUP} style={styles.title} />}
      <EmailField
        ref={emailRef}
        value={email}
        onChangeText={changeEmail}
        onSubmit={btnSignin ? goSignIn : goVerificationCode}
      />
      <Text style={styles.agreement}>
        By creating an account, you agree to our{' '}
        <Text accessibilityRole="link" style={styles.link} onPress={() => read('terms')}>
          Terms of Services
        </Text>{' '}
        and{' '}
        <Text accessibilityRole="link" style={styles.link} onPress={() => read('privacy')}>
          Privacy Policy.
        </Text>
      </Text>
      {btnSignin ? (
        <MainButton title="Sign in" onPress={goSignIn} />
      ) : (
        <>
          <MainButton title="Continue" onPress={goVerificationCode} disabled={!isFine} style={styles.button} />
          <OtherWay question="Already have an account?" answer="Sign In." onPress={signInInstead} />
        </>
      )}
      <SwitchSheet />
    </AccountPage>
  )
}

const styles = StyleSheet.create({
  title: { marginTop: pt(65) },
  space: { height: pt(88) },
  agreement: {
    ...FONTS.SFProText400,
    alignSelf: 'stretch',
    marginHorizontal: pt(32),
    marginBottom: pt(28),
    fontSize: pt(24),
    lineHeight: pt(32),
    color: COLORS.weightBlack,
  },
  link: FONTS.SFProText700,
  button: { marginBottom: pt(14) },
})
