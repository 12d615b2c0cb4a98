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
import type { MetricsAnswer } from '@/types/metrics'
import { lessonList } from '@/utils/answers/lessons'
import { metricsAnswer } from '@/utils/answers/metrics'
import { daysAgo, metricsDay } from '@/utils/metricsDay'

// Whatever fails here leaves on screen what was loaded last.

const figures: LoadedList<MetricsAnswer> = {
  name: 'home/recent7DaysMetricsData',
  busy: setFetchHomeDataFetching,
  store: metrics => [setRecent7DaysMetricsData(metrics)],
}

export const getRecent7DaysMetricsUserCore = createAppAsyncThunk(
  'HomeSlice/getRecent7DaysMetricsUserCore',
  (_: undefined, { dispatch }) => {
    const data = { beginDate: metricsDay(daysAgo(30) / 1000), endDate: metricsDay(Date.now() / 1000) }
    const request = { apiUrl: '/kelpa/v3/metrics/user/core', bio: true, data }
    return dispatch(loadList(figures, () => _get(request, metricsAnswer)))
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
