import { transactionListSlice } from './transactionList'

export const billingDetailsSlice = transactionListSlice('BillingDetails')
