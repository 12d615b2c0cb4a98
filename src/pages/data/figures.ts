import type { Cents } from '@/types/common'
import { dollars, getproductOrClickFormat } from '@/utils/money'

/** "1.23K" */
export const formatNum = (count = 0) => String(getproductOrClickFormat(count))

/** "$1,234.50", "$1,234" */
export const toThousands = (cents: Cents = 0) => `$${dollars(cents)}`
