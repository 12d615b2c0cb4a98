import { createSlice } from '@reduxjs/toolkit'
import type { MetricsAnswer, MetricsFigures } from '@/types/metrics'
import { setters } from './setters'

const initialState = {
  metricsData: {} as Partial<MetricsAnswer>,
  fetchingMetricsUserCore: false,
  /** The figure that the chart draws. */
  chartDataType: 'clicks' as keyof MetricsFigures,
}

export const dataCoreMetricsSlice = createSlice({
  name: 'DataCoreMetrics',
  initialState,
  reducers: { ...setters(initialState), clearDataCoreMetrics: () => initialState },
})

export const { clearDataCoreMetrics, setChartDataType, setFetchingMetricsUserCore, setMetricsData } =
  dataCoreMetricsSlice.actions
