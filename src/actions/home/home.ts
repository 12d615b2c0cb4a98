import { type LoadedList, loadList } from '@/actions/loadList'
import { _get } from '@/core/client/client'
import {
  setCreatorCenterData,
  setCreatorCenterError,
  setFetchHomeDataFetching,
  setRecent7DaysMetricsData,
} from '@/store/home'
import { createAppAsyncThunk } from '@/store/rootStore'
import type { CreatorCenterItem } from '@/types/home'
import { lessonList } from '@/utils/answers/lessons'
import { metricsAnswer } from '@/utils/answers/metrics'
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
