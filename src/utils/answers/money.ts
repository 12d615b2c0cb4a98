import type { BillSummary, SourceType, Transaction } from '@/types/money'
import { listOf, maybe, number, recordOf, text, word } from '@/utils/read'

export const billSummary = recordOf<BillSummary>({
  amount: listOf(
    recordOf({
      sourceType: word<SourceType>,
      successAmount: number,
      pendingAmount: number,
      failureAmount: number,
    }),
  ),
  currentBalance: maybe(number),
})

export const transaction = recordOf<Transaction>({
  amount: number,
  action: word,
  sourceType: word,
  eventStartUtc: number,
  updatedUtc: number,
  extra: maybe(
    recordOf({
      orderId: maybe(text),
      retailer: maybe(text),
      brand: maybe(text),
      shortUrl: maybe(text),
      payAccount: maybe(text),
      payPlatform: maybe(text),
      payFee: maybe(number),
      activityUser: maybe(text),
      activityName: maybe(text),
      activityDates: maybe(text),
    }),
  ),
})
