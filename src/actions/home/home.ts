import dayjs from 'dayjs'
import { type LoadedList, loadList } from '@/actions/loadList'
import { _get } from '@/core/client/client'
import {
  setBillSummaryData,
  setCreatorCenterData,
  setCreatorCenterError,
  setFetchHomeDataFetching,
  setNewBillSummaryData,
  setRecent7DaysMetricsData,
} from '@/store/home'
import { createAppAsyncThunk } from '@/store/rootStore'
import type { CreatorCenterItem } from '@/types/home'
import { lessonList } from '@/utils/answers/lessons'
import { metricsAnswer } from '@/utils/answers/metrics'
import { billSummary } from '@/utils/answers/money'
import { daysAgo, metricsDay } from '@/utils/metricsDay'

// Whatever fails here leaves on screen what was loaded last.

export const getRecent7DaysMetricsUserCore = createAppAsyncThunk(
  'HomeSlice/getRecent7DaysMetricsUserCore',
  async (_: undefined, { dispatch }) => {
    dispatch(setFetchHomeDataFetching(true))
    try {
      const data = { beginDate: metricsDay(daysAgo(30) / 1000), endDate: metricsDay(Date.now() / 1000) }
      const metrics = await _get({ apiUrl: '/kelpa/v3/metrics/user/core', bio: true, data }, metricsAnswer)
      dispatch(setRecent7DaysMetricsData(metrics))
    } finally {
      dispatch(setFetchHomeDataFetching(false))
    }
  },
)

const lessons: LoadedList<{ data: CreatorCenterItem[] }> = {
  name: 'home/creatorCenterData',
  busy: setFetchHomeDataFetching,
  failed: setCreatorCenterError,
  store: ({ data }) => [setCreatorCenterData(data)],
}

/** Home cancels its own request when it is left: other screens name a purpose. */
export const getCreatorCenterData = createAppAsyncThunk(
  'HomeSlice/getCreatorCenterData',
  (purpose: string | undefined, { dispatch }) =>
    dispatch(loadList(lessons, () => _get({ apiUrl: '/kelpa/v1/creator/center', purpose }, lessonList))),
)

/** The creator's earnings; Home also asks for what the last day brought. */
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
