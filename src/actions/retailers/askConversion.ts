import { _post } from '@/core/client/client'
import { convertAnswer } from '@/utils/answers/product'

/** Reading an unknown shop page takes its time. */
const TIMEOUT = 60_000

/** Has the address of a shop page turned into a product that earns. */
export const askConversion = (productUrl: string, wishes: object = {}) =>
  _post(
    { apiUrl: '/kelpa/v2/product-gateway/converts', productUrl, isFetchProduct: true, timeout: TIMEOUT, ...wishes },
    convertAnswer,
  )
