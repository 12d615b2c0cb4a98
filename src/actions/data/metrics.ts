import { type LoadedList, loadList } from '@/actions/loadList'
import { _get } from '@/core/client/client'
import { setFetchingDataSociaType, setHasSocialTypeFailed, setSocialType, setSocialTypeChecks } from '@/store/data'
import {
  askMetrics,
  setFetchingMetricsUserCore,
  setHasMetricsFailed,
  setMetricsData,
} from '@/store/dataCoreMetricsSlice'
import { type AppDispatch, createAppAsyncThunk, type RootState } from '@/store/rootStore'
import type { MetricsAnswer } from '@/types/metrics'
import { metricsAnswer } from '@/utils/answers/metrics'
import { chosenRange } from './chosenRange'
import { catchUp } from './lastDays'

const ALL = ['SocialAll']

const othersLast = (names: string[], others: string) =>
  names.includes(others) ? [...names.filter(name => name !== others), others] : names

const question = (state: RootState, socialType: string[]) => {
  const creatorId = state.userInfo.userInfoData.data?.id ?? ''
  return { ...chosenRange(state), creatorId, socialType }
}

const ask = (data: ReturnType<typeof question>) =>
  _get({ apiUrl: '/kelpa/v3/metrics/user/core', bio: true, data }, metricsAnswer)

const platforms: LoadedList<string[]> = {
  name: 'data/socialType',
  busy: setFetchingDataSociaType,
  store: names => [setSocialTypeChecks(names.length === 1 ? names : [...ALL]), setSocialType(names)],
  // The new range is looked at with the platforms chosen so far.
  failed: hasFailed => (dispatch: AppDispatch, getState: () => RootState) => {
    const { socialTypeChecks } = getState().data
    dispatch(setHasSocialTypeFailed(hasFailed))
    if (hasFailed) dispatch(setSocialTypeChecks(socialTypeChecks.length ? [...socialTypeChecks] : [...ALL]))
  },
}

/** Asks which platforms brought anything in the range, and chooses all of them. */
export const getDataSociaType = createAppAsyncThunk(
  'dataSlice/getDataSociaType',
  (_: undefined, { dispatch, getState }) =>
    dispatch(
      loadList(platforms, async () => {
        const { total } = await ask(question(getState(), []))
        return othersLast(total.socialType, 'SocialOthers')
      }),
    ),
)

const figures: LoadedList<MetricsAnswer> = {
  name: 'dataCoreMetricsSlice/metricsData',
  busy: setFetchingMetricsUserCore,
  failed: setHasMetricsFailed,
  store: answer => {
    const names = othersLast(Object.keys(answer.daily), 'Others')
    const daily = Object.fromEntries(names.map(name => [name, answer.daily[name] ?? { daily: [] }]))
    return [setMetricsData({ ...answer, daily })]
  },
}

/** Loads totals and days of the range on the chosen platforms. A failure leaves what was loaded for the same ones. */
export const getMetricsUserCore = createAppAsyncThunk(
  'DataCoreMetrics/getMetricsUserCore',
  (_: undefined, { dispatch, getState }) => {
    const asked = question(getState(), getState().data.socialTypeChecks)
    dispatch(askMetrics(JSON.stringify(asked)))
    return dispatch(loadList(figures, () => ask(asked)))
  },
)

/**
 * Refreshes what is on screen; with it the platforms, when those held are still of an earlier range. The screen loads
 * days that have moved on by itself.
 */
export const refreshFigures = (load: () => unknown) => (dispatch: AppDispatch, getState: () => RootState) => {
  if (dispatch(catchUp)) return
  if (getState().data.hasSocialTypeFailed) void dispatch(getDataSociaType())
  else load()
}
