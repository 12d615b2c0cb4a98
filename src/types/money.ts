import type { Cents, Seconds } from './common'

export type SourceType = 'SourceTypeOrder' | 'SourceTypeActivity' | 'SourceTypeWithdrawal'

export interface BillSummary {
  amount: {
    sourceType: SourceType
    successAmount: Cents
    pendingAmount: Cents
    failureAmount: Cents
  }[]
  currentBalance?: Cents
}

export interface Transaction {
  /** Without a sign; `action` tells the direction. */
  amount: Cents
  action: 'TransactionActionIn' | 'TransactionActionOut'
  sourceType: SourceType
  eventStartUtc: Seconds
  updatedUtc: Seconds
  extra?: {
    orderId?: string
    retailer?: string
    brand?: string
    shortUrl?: string
    payAccount?: string
    payPlatform?: string
    payFee?: Cents
    activityUser?: string
    activityName?: string
    activityDates?: string
  }
}
