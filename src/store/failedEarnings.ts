import { transactionListSlice } from './transactionList'

export const failedEarningsSlice = transactionListSlice('FailedEarnings')
