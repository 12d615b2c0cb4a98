import { _post } from '@/core/client/client'
import { convertAnswer } from '@/utils/answers/product'

/** Reading an unknown shop page takes its time. */
const TIMEOUT = 60_000

/** Has the address of a shop page turned into a product that earns. Pasted ones may have blanks around them. */
export function askConversion(address: string, wishes: object = {}) {
  const apiUrl = '/kelpa/v2/product-gateway/converts'
  const productUrl = address.trim()
  return _post({ apiUrl, productUrl, isFetchProduct: true, timeout: TIMEOUT, ...wishes }, convertAnswer)
}
