// No screen shows this.

import X from 'lucide-react-native/icons/x'
import { type ReactNode, useEffect } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { closeWithdrawal, fetchWithdraw, getBalance } from '@/actions/earnings/withdrawal'
import { IconButton } from '@/components/buttons/IconButton'
import { TextButton } from '@/components/buttons/TextButton'
import { AlertText } from '@/components/fields/AlertText'
import { VerificationCodeInput } from '@/components/fields/VerificationCodeInput'
import { CActionSheet } from '@/components/overlays/CActionSheet'
import { LayerTitle } from '@/components/overlays/LayerTitle'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { setVerificationCode } from '@/store/confirmedEarnings'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { dollars } from '@/utils/money'

const CODE_LENGTH = 6

/** Pays out the balance: the creator sees the amount, then types the code that was mailed to her. */
export function EarningSheets({ isOpen, onClose }: { isOpen: boolean; onClose: () => void }) {
  const dispatch = useAppDispatch()
  const sheetType = useAppSelector(state => state.confirmedEarnings.sheetType)

  useEffect(() => {
    if (isOpen) void dispatch(getBalance())
  }, [isOpen, dispatch])

  useEffect(() => () => dispatch(closeWithdrawal()), [dispatch])

  const close = () => {
    dispatch(closeWithdrawal())
    onClose()
  }
  const faces: Record<typeof sheetType, ReactNode> = {
    Withdrawal: <Withdrawal />,
    VerificationCode: <VerificationCode />,
    FeedbackSuccess: <Success onPress={close} />,
    FeedbackError: <Refusal onPress={close} />,
  }
  const canLeave = sheetType === 'Withdrawal' || sheetType === 'VerificationCode'

  return (
    <CActionSheet
      id="EarningsSheet"
      accessibilityLabel="Withdrawal"
      showSheet={isOpen}
      onClose={close}
      sheetStyle={styles.sheet}
      showModeRender={
        <>
          {faces[sheetType]}
          {canLeave && (
            <IconButton accessibilityLabel="Close" type="image" source={X} style={styles.cross} onPress={close} />
          )}
        </>
      }
    />
  )
}

function Withdrawal() {
  const dispatch = useAppDispatch()
  const isBusy = useAppSelector(state => state.confirmedEarnings.fetchingWithdrawal)
  return (
    <>
      <LayerTitle text="Withdrawal Amount" style={styles.title} />
      <Amount />
      <Text style={styles.note}>
        Paypal will charge a $0.25 transaction fee for U.S. recipient accounts. For international recipient accounts,
        PayPal will charge a 2% transaction fee for amount under or equal to $1000; if the amount exceeds $1000,
        accounts will be charged a $20 transaction fee.
      </Text>
      <TextButton
        title="Submit Request"
        color="black"
        disabled={isBusy}
        onPress={() => void dispatch(fetchWithdraw({ step: 'one' }))}
      />
    </>
  )
}

const Amount = () => {
  const amount = useAppSelector(
    ({ confirmedEarnings, earnings }) => confirmedEarnings.withdrawalAmount ?? earnings.billSummaryData.currentBalance,
  )
  return <Text style={styles.amount}>{amount === undefined ? '--' : `$${dollars(amount)}`}</Text>
}

function VerificationCode() {
  const dispatch = useAppDispatch()
  const { verificationCode, codeErrorText, attempCount, fetchingWithdrawal } = useAppSelector(
    state => state.confirmedEarnings,
  )
  const digits = Array.from({ length: CODE_LENGTH }, (_, place) => verificationCode[place]?.trim() ?? '')
  const submit = () => void dispatch(fetchWithdraw({ step: 'two' }))
  const isReady = digits.every(Boolean) && !fetchingWithdrawal

  return (
    <>
      <LayerTitle text="Enter your verification code" style={styles.title} />
      <Text style={styles.note}>
        {codeErrorText ? 'New verification code has been' : 'Verification code'} sent to your registered email. The code
        will expire in 5 minutes.
      </Text>
      <VerificationCodeInput
        autoFocus
        code={digits}
        onChange={code => dispatch(setVerificationCode(code.map(digit => digit || ' ').join('')))}
        onSubmit={() => isReady && submit()}
      />
      {!!codeErrorText && (
        <AlertText style={styles.wrong} text={`Wrong verification code. Attempts remaining:${attempCount}`} />
      )}
      <TextButton title="Submit" color="black" disabled={!isReady} onPress={submit} />
    </>
  )
}

const Success = ({ onPress }: { onPress: () => void }) => (
  <>
    <LayerTitle text="CONGRATS!" style={styles.title} />
    <Amount />
    {['WITHDRAWAL AMOUNT', 'YOUR WITHDRAWAL REQUEST IS BEING PROCESSED.', 'KEEP ON EARNING BIG WITH KELPA!'].map(
      text => (
        <Text key={text} style={styles.note}>
          {text}
        </Text>
      ),
    )}
    <TextButton title="OK" color="black" onPress={onPress} />
  </>
)

const Refusal = ({ onPress }: { onPress: () => void }) => (
  <>
    <View>
      <Text style={styles.refusal}>
        You have reached the <Text style={styles.strong}>maximun attempts.</Text>
      </Text>
      <Text style={styles.refusal}>
        Please <Text style={styles.strong}>try again tomorrow.</Text>
      </Text>
    </View>
    <TextButton title="OK" color="black" onPress={onPress} />
  </>
)

const styles = StyleSheet.create({
  sheet: { alignItems: 'center', gap: pt(28), paddingHorizontal: pt(24), paddingTop: pt(24) },
  cross: { position: 'absolute', right: pt(8), top: 0, width: pt(50), height: pt(50) },
  title: { ...FONTS.SFProText600, fontSize: pt(36), lineHeight: pt(48), color: COLORS.weightBlack },
  amount: {
    ...FONTS.SFProText700,
    fontSize: pt(80),
    lineHeight: pt(100),
    textDecorationLine: 'underline',
    color: COLORS.weightBlack,
  },
  note: {
    ...FONTS.SFProText300,
    fontSize: pt(24),
    lineHeight: pt(36),
    textAlign: 'center',
    color: COLORS.weightBlack,
  },
  wrong: { ...FONTS.SFProText400, fontSize: pt(26), lineHeight: pt(36), color: '#D81B1B' },
  refusal: {
    ...FONTS.SFProText300,
    fontSize: pt(40),
    lineHeight: pt(56),
    fontStyle: 'italic',
    textAlign: 'center',
    color: COLORS.weightBlack,
  },
  strong: { ...FONTS.SFProText700, fontStyle: 'normal' },
})
