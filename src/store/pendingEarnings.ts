import { transactionListSlice } from './transactionList'

export const pendingEarningsSlice = transactionListSlice('PendingEarnings')
