import { createSlice } from '@reduxjs/toolkit'
import type { Cents } from '@/types/common'
import { setters } from './setters'
import { transactionList } from './transactionList'

const emptyForm = {
  sheetType: 'Withdrawal' as 'Withdrawal' | 'VerificationCode' | 'FeedbackSuccess' | 'FeedbackError',
  verificationCode: '',
  /** Of the withdrawal under way. */
  withdrawalToken: '',
  /** Cents; the balance may have changed since. */
  withdrawalAmount: undefined as Cents | undefined,
  /** What was wrong with the last code. */
  codeErrorText: '',
  fetchingWithdrawal: false,
}

const initialState = {
  ...transactionList,
  ...emptyForm,
  attempCount: 4,
}

export const confirmedEarningsSlice = createSlice({
  name: 'ConfirmedEarnings',
  initialState,
  reducers: {
    ...setters(initialState),
    reset: state => ({ ...state, ...transactionList }),
    resetWithdrawal: state => ({ ...state, ...emptyForm }),
  },
})

export const {
  resetWithdrawal,
  setAttempCount,
  setCodeErrorText,
  setFetchingWithdrawal,
  setSheetType,
  setVerificationCode,
  setWithdrawalAmount,
  setWithdrawalToken,
} = confirmedEarningsSlice.actions
