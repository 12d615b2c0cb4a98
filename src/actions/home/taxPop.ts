import { _get } from '@/core/client/client'
import { createAppAsyncThunk } from '@/store/rootStore'
import { setEnvelopeAlert } from '@/store/taxPop'
import { flag, recordOf } from '@/utils/read'

const taxStatus = recordOf({ envelopeAlert: flag })

/** Asks whether the creator still owes a tax document; without an answer the last one stays. */
export const getTaxStatus = createAppAsyncThunk('tax/getTaxStatus', async (_: undefined, { dispatch }) => {
  const { envelopeAlert } = await _get({ apiUrl: '/kelpa/v2/userinfo/status', user: true }, taxStatus)
  dispatch(setEnvelopeAlert(envelopeAlert))
})
