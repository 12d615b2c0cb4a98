import { createSlice } from '@reduxjs/toolkit'
import type { MetricsAnswer, MetricsFigures } from '@/types/metrics'
import { setters } from './setters'

const initialState = {
  metricsData: {} as Partial<MetricsAnswer>,
  /** The days and platforms that these figures are of. */
  metricsQuestion: '',
  fetchingMetricsUserCore: false,
  /** The last load; figures from before may still be there. */
  hasMetricsFailed: false,
  /** The figure that the chart draws. */
  chartDataType: 'clicks' as keyof MetricsFigures,
}

export const dataCoreMetricsSlice = createSlice({
  name: 'DataCoreMetrics',
  initialState,
  reducers: {
    ...setters(initialState),
    /** Figures of other days or platforms would be taken for those now chosen. */
    askMetrics: (state, { payload }: { payload: string }) =>
      state.metricsQuestion === payload ? state : { ...state, metricsQuestion: payload, metricsData: {} },
    clearDataCoreMetrics: () => initialState,
  },
})

export const {
  askMetrics,
  clearDataCoreMetrics,
  setChartDataType,
  setFetchingMetricsUserCore,
  setHasMetricsFailed,
  setMetricsData,
} = dataCoreMetricsSlice.actions
