import dayjs from 'dayjs'
import { _get } from '@/core/client/client'
import {
  setBillSummaryData,
  setCreatorCenterData,
  setFetchHomeDataFetching,
  setNewBillSummaryData,
  setRecent7DaysMetricsData,
} from '@/store/home'
import { createAppAsyncThunk } from '@/store/rootStore'
import type { CreatorCenterItem } from '@/types/home'
import type { MetricsAnswer } from '@/types/metrics'
import type { BillSummary } from '@/types/money'
import { metricsDay } from '@/utils/metricsDay'

// Whatever fails here leaves on screen what was loaded last.

export const getRecent7DaysMetricsUserCore = createAppAsyncThunk(
  'HomeSlice/getRecent7DaysMetricsUserCore',
  async (_: undefined, { dispatch }) => {
    dispatch(setFetchHomeDataFetching(true))
    try {
      const now = dayjs()
      const answer = await _get<MetricsAnswer>({
        apiUrl: '/kelpa/v3/metrics/user/core',
        bio: true,
        data: { beginDate: metricsDay(now.subtract(30, 'day').unix()), endDate: metricsDay(now.unix()) },
      })
      dispatch(setRecent7DaysMetricsData(answer.data.data))
    } catch {
    } finally {
      dispatch(setFetchHomeDataFetching(false))
    }
  },
)

export const getCreatorCenterData = createAppAsyncThunk(
  'HomeSlice/getCreatorCenterData',
  async (_: undefined, { dispatch }) => {
    dispatch(setFetchHomeDataFetching(true))
    try {
      const answer = await _get<{ data?: CreatorCenterItem[] }>({ apiUrl: '/kelpa/v1/creator/center' })
      dispatch(setCreatorCenterData(answer.data.data.data ?? []))
    } catch {
    } finally {
      dispatch(setFetchHomeDataFetching(false))
    }
  },
)

/** The creator's earnings; Home also asks for what the last day brought. */
export const getBillSummary = createAppAsyncThunk(
  'Earnings/getBillSummary',
  async ({ isHome = true }: { isHome?: boolean } | undefined = {}, { dispatch }) => {
    const load = async (data?: { startUtc: number; endUtc: number }) =>
      (await _get<BillSummary>({ apiUrl: '/kelpa/v2/bill/summary', data })).data.data

    dispatch(setFetchHomeDataFetching(true))
    try {
      dispatch(setBillSummaryData(await load()))
      if (!isHome) return
      const now = dayjs()
      dispatch(setNewBillSummaryData(await load({ startUtc: now.subtract(1, 'day').unix(), endUtc: now.unix() })))
    } catch {
    } finally {
      dispatch(setFetchHomeDataFetching(false))
    }
  },
)
