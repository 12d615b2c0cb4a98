import { _get } from '@/core/client/client'
import { createAppAsyncThunk } from '@/store/rootStore'
import { setEnvelopeAlert } from '@/store/taxPop'

/** Asks whether the creator still owes a tax document. */
export const getTaxStatus = createAppAsyncThunk('tax/getTaxStatus', async (_: undefined, { dispatch }) => {
  try {
    const answer = await _get<{ envelopeAlert?: boolean }>({ apiUrl: '/kelpa/v2/userinfo/status', user: true })
    dispatch(setEnvelopeAlert(answer.data.data.envelopeAlert ?? false))
  } catch {
    // the last answer stays
  }
})
