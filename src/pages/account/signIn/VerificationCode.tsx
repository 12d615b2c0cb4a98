import { useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { sendEmailCode, verifyCode } from '@/actions/account/signUp'
import { VerificationCodeInput } from '@/components/fields/VerificationCodeInput'
import { useMoveOn } from '@/components/screens/useMoveOn'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { FieldError } from '@/pages/account/FieldError'
import { useAppDispatch } from '@/store/rootStore'
import type { ScreenProps } from '@/types/routes'
import { TITLE_VERIFICATION_CODE } from '@/utils/accountTexts'
import { AccountPage } from './AccountPage'
import { HeadView } from './HeadView'
import { MainButton } from './MainButton'
import { ResendLink } from './ResendLink'
import { TitleView } from './TitleView'

const EMPTY = ['', '', '', '', '', '']

/** The second step of a sign-up: the code from the e-mail. */
export function VerificationCode({ route }: ScreenProps<'VerificationCode'>) {
  const moveOn = useMoveOn()
  const dispatch = useAppDispatch()
  const { email = '' } = route.params ?? {}
  const [code, setCode] = useState(EMPTY)
  const [wasSent, setWasSent] = useState(false)
  const [errordes, setErrordes] = useState('')
  const canVerify = code.every(Boolean) && !wasSent

  const change = (next: string[]) => {
    setCode(next)
    setWasSent(false)
  }

  const onVerifyCode = async () => {
    if (!canVerify) return
    setWasSent(true)
    const isWrong = await dispatch(verifyCode({ email, code: code.join(''), moveOn, setErrordes })).unwrap()
    setWasSent(isWrong)
  }

  const resend = () => {
    change(EMPTY)
    setErrordes('')
    void dispatch(sendEmailCode({ email }))
  }

  return (
    <AccountPage head={<HeadView type="LEFT" />}>
      <TitleView title={TITLE_VERIFICATION_CODE} style={styles.title} />
      <Text style={styles.sentTo}>
        Code sent to <Text style={styles.email}>{email}</Text>
      </Text>
      <VerificationCodeInput code={code} onChange={change} onSubmit={onVerifyCode} />
      <View style={styles.below}>
        <FieldError text={errordes} />
        <ResendLink onPress={resend} />
      </View>
      <MainButton title="Verify" onPress={onVerifyCode} disabled={!canVerify} style={styles.button} />
    </AccountPage>
  )
}

const styles = StyleSheet.create({
  title: { marginTop: pt(150) },
  sentTo: {
    alignSelf: 'stretch',
    ...FONTS.SFProText400,
    marginHorizontal: pt(32),
    marginBottom: pt(40),
    textAlign: 'center',
    fontSize: pt(26),
    lineHeight: pt(34),
    color: COLORS.weightBlack,
  },
  email: FONTS.SFProText700,
  below: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: pt(12),
    marginHorizontal: pt(119),
  },
  button: { marginTop: pt(128) },
})
