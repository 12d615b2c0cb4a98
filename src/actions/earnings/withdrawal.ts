// No screen uses this.

import { latestOnly } from '@/actions/latestOnly'
import { _get, _post } from '@/core/client/client'
import { noAnswer, requestFailure } from '@/core/client/requestFailure'
import { tellFailure } from '@/core/messages/tellFailure'
import {
  resetWithdrawal,
  setAttempCount,
  setCodeErrorText,
  setFetchingWithdrawal,
  setSheetType,
  setVerificationCode,
  setWithdrawalAmount,
  setWithdrawalToken,
} from '@/store/confirmedEarnings'
import { setBillSummaryData } from '@/store/earnings'
import { type AppDispatch, createAppAsyncThunk } from '@/store/rootStore'
import { billSummary } from '@/utils/answers/money'
import { listOf, maybe, number, recordOf, text } from '@/utils/read'

/** The service refuses for good with this text, with the same code as a wrong digit. */
const NO_ATTEMPTS_LEFT = 'You have reached the maximum attempts. Please try again tomorrow.'
const REFUSED = 3

const answer = recordOf({ token: maybe(text) })

/** Loads how much can be withdrawn. */
export const getBalance = createAppAsyncThunk('Earnings/getBalance', async (_: undefined, { dispatch, getState }) => {
  try {
    dispatch(setBillSummaryData(await _get({ apiUrl: '/kelpa/v1/bill/summary' }, billSummary)))
  } catch (error) {
    const isKnown = getState().earnings.billSummaryData.currentBalance !== undefined
    const failure = requestFailure(error)
    if (!isKnown) dispatch(tellFailure(failure, 'OFFINTERENT'))
  }
})

const sheets = latestOnly()

/** Who closes the sheets begins again with the amount. What was sent may still pay out: it is not broken off. */
export const closeWithdrawal = () => (dispatch: AppDispatch) => {
  sheets.stop()
  dispatch(resetWithdrawal())
}

/** Asks for a withdrawal, which mails a code, or confirms it with that code. */
export const fetchWithdraw = createAppAsyncThunk(
  'ConfirmedEarnings/handleWithdraw',
  async ({ step }: { step: 'one' | 'two' }, { dispatch, getState }) => {
    const { fetchingWithdrawal, withdrawalToken, verificationCode } = getState().confirmedEarnings
    const amount = getState().confirmedEarnings.withdrawalAmount ?? getState().earnings.billSummaryData.currentBalance
    if (fetchingWithdrawal) return
    // Nothing is paid out that she has not seen.
    if (amount === undefined) return void dispatch(getBalance())

    const request = (body: object = {}) => _post({ apiUrl: '/kelpa/v1/bill/withdraw', amount, ...body }, answer)
    const signal = sheets.begin()
    dispatch(setFetchingWithdrawal(true))
    try {
      const { token = '' } = await request({
        ...(withdrawalToken && { token: withdrawalToken }),
        ...(step === 'two' && { verifyCode: verificationCode }),
      })
      if (signal.aborted) return
      dispatch(setWithdrawalToken(token))
      dispatch(setWithdrawalAmount(amount))
      if (step === 'one') dispatch(setSheetType('VerificationCode'))
      else if (!token) dispatch(setSheetType('FeedbackSuccess'))
    } catch (error) {
      if (requestFailure(error).isCanceled || signal.aborted) return
      if (dispatch(refused(error))) {
        const renewed = await request().catch(noAnswer)
        if (signal.aborted) return
        dispatch(setWithdrawalToken(renewed?.token ?? ''))
      }
    }
    dispatch(setFetchingWithdrawal(false))
    void dispatch(getBalance())
  },
)

const attemptsLeft = recordOf({ details: listOf(recordOf({ remainder: number })) })

/** Shows what a refusal means; answers whether a new code has to be mailed. */
const refused = (error: unknown) => (dispatch: AppDispatch) => {
  const { code, text, body } = requestFailure(error)
  if (code !== REFUSED) return false
  if (text === NO_ATTEMPTS_LEFT) {
    dispatch(setSheetType('FeedbackError'))
    return false
  }
  dispatch(setCodeErrorText(text))
  const left = attemptsLeft(body).details[0]?.remainder
  if (!left) return false
  dispatch(setAttempCount(left))
  dispatch(setVerificationCode(''))
  return true
}
