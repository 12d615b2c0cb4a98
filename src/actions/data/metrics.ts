import { type LoadedList, loadList } from '@/actions/loadList'
import { _get } from '@/core/client/client'
import { setFetchingDataSociaType, setSocialType, setSocialTypeChecks } from '@/store/data'
import { setFetchingMetricsUserCore, setMetricsData } from '@/store/dataCoreMetricsSlice'
import { type AppDispatch, createAppAsyncThunk, type RootState } from '@/store/rootStore'
import type { MetricsAnswer } from '@/types/metrics'
import { metricsAnswer } from '@/utils/answers/metrics'
import { chosenRange } from './chosenRange'

const ALL = ['SocialAll']

const othersLast = (names: string[], others: string) =>
  names.includes(others) ? [...names.filter(name => name !== others), others] : names

const ask = (getState: () => RootState, socialType: string[]) => {
  const creatorId = getState().userInfo.userInfoData.data?.id ?? ''
  const data = { ...chosenRange(getState()), creatorId, socialType }
  return _get({ apiUrl: '/kelpa/v3/metrics/user/core', bio: true, data }, metricsAnswer)
}

const platforms: LoadedList<string[]> = {
  name: 'data/socialType',
  busy: setFetchingDataSociaType,
  store: names => [setSocialTypeChecks(names.length === 1 ? names : [...ALL]), setSocialType(names)],
  // The new range is looked at with the platforms chosen so far.
  failed: hasFailed => (dispatch: AppDispatch, getState: () => RootState) => {
    const { socialTypeChecks } = getState().data
    if (hasFailed) dispatch(setSocialTypeChecks(socialTypeChecks.length ? [...socialTypeChecks] : [...ALL]))
  },
}

/** Asks which platforms brought anything in the range, and chooses all of them. */
export const getDataSociaType = createAppAsyncThunk(
  'dataSlice/getDataSociaType',
  (_: undefined, { dispatch, getState }) =>
    dispatch(
      loadList(platforms, async () => {
        const { total } = await ask(getState, [])
        return othersLast(total.socialType, 'SocialOthers')
      }),
    ),
)

const figures: LoadedList<MetricsAnswer> = {
  name: 'dataCoreMetricsSlice/metricsData',
  busy: setFetchingMetricsUserCore,
  store: answer => {
    const names = othersLast(Object.keys(answer.daily), 'Others')
    const daily = Object.fromEntries(names.map(name => [name, answer.daily[name] ?? { daily: [] }]))
    return [setMetricsData({ ...answer, daily })]
  },
}

/** Loads totals and days of the range on the chosen platforms. A failure leaves the former figures. */
export const getMetricsUserCore = createAppAsyncThunk(
  'DataCoreMetrics/getMetricsUserCore',
  (_: undefined, { dispatch, getState }) =>
    dispatch(loadList(figures, () => ask(getState, getState().data.socialTypeChecks))),
)
