import type { RateRow, Retailer, RetailerPage } from '@/types/product'
import { flag, listOf, maybe, number, oneOf, recordOf, text, word } from '@/utils/read'

export const rateRow = recordOf<RateRow>({ rate: text, condition: text, country: text })

export const retailer = recordOf<Retailer>({
  id: text,
  brandName: text,
  domain: text,
  link: text,
  method: word,
  currencySymbol: text,
  displayCommissionRate: text,
  maxCommissionRate: text,
  priority: text,
  isTop: flag,
  country: listOf(text),
  detail: listOf(rateRow),
  lockDescription: text,
  metadata: recordOf({ updatedTime: text }),
})

export const retailerPage = recordOf<RetailerPage>({
  data: listOf(retailer),
  pagination: maybe(
    recordOf({
      total: maybe(number),
      count: maybe(number),
      method: maybe(oneOf('Percentage', 'Amount')),
      rateCount: maybe(number),
      amountCount: maybe(number),
    }),
  ),
})
