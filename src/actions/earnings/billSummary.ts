import dayjs from 'dayjs'
import { _get } from '@/core/client/client'
import { setBillSummaryData, setFetchHomeDataFetching, setNewBillSummaryData } from '@/store/home'
import { createAppAsyncThunk } from '@/store/rootStore'
import { billSummary } from '@/utils/answers/money'

/** Loads what the creator has earned, for `earningsFigures` to add up; Home also asks for what the last day brought. */
export const getBillSummary = createAppAsyncThunk(
  'Earnings/getBillSummary',
  async ({ isHome = true }: { isHome?: boolean } | undefined = {}, { dispatch }) => {
    const load = (data?: { startUtc: number; endUtc: number }) =>
      _get({ apiUrl: '/kelpa/v2/bill/summary', data }, billSummary)

    dispatch(setFetchHomeDataFetching(true))
    try {
      dispatch(setBillSummaryData(await load()))
      if (!isHome) return
      const now = dayjs()
      dispatch(setNewBillSummaryData(await load({ startUtc: now.subtract(1, 'day').unix(), endUtc: now.unix() })))
    } finally {
      dispatch(setFetchHomeDataFetching(false))
    }
  },
)
