import type { BillSummary, SourceType } from '@/types/money'
import { listOf, maybe, number, type Reader, recordOf, text } from '@/utils/read'

export const billSummary = recordOf<BillSummary>({
  amount: listOf(
    recordOf<BillSummary['amount'][number]>({
      // A kind that this version doesn't know stays apart from those it does.
      sourceType: text as Reader<SourceType>,
      successAmount: number,
      pendingAmount: number,
      failureAmount: number,
    }),
  ),
  currentBalance: maybe(number),
})
