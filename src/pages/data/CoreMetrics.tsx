import { useEffect, useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { getMetricsUserCore, refreshFigures } from '@/actions/data/metrics'
import { KelpaRefreshControl } from '@/components/lists/KelpaRefreshControl'
import { LoadingPage } from '@/components/waiting/LoadingPage'
import { OfflinePage } from '@/components/waiting/OfflinePage'
import { pt } from '@/core/look/pt'
import { clearDataCoreMetrics, setChartDataType } from '@/store/dataCoreMetricsSlice'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { isSignedIn } from '@/store/userInfo'
import { MetricsChartView } from './MetricsChartView'
import { TotalView } from './TotalView'

/** Changes within this time share one request. */
const PAUSE = 300

/** Four totals, one of them drawn day by day. */
export function CoreMetrics() {
  const dispatch = useAppDispatch()
  const hasAccount = useAppSelector(state => isSignedIn(state.userInfo.loginStatus))
  const platforms = useAppSelector(state => state.data.socialTypeChecks)
  const [asked, setAsked] = useState<string[]>()
  const isFetching = useAppSelector(
    state => state.dataCoreMetricsSlice.fetchingMetricsUserCore || state.data.fetchingDataSociaType,
  )
  // Figures of the last range or platforms would stand under the new ones.
  const isLoading = isFetching || asked !== platforms
  const isCutOff = useAppSelector(
    ({ dataCoreMetricsSlice }) => dataCoreMetricsSlice.hasMetricsFailed && !dataCoreMetricsSlice.metricsData.total,
  )

  useEffect(() => {
    dispatch(clearDataCoreMetrics())
    return () => void dispatch(clearDataCoreMetrics())
  }, [dispatch])

  useEffect(() => {
    if (!hasAccount || !platforms.length) return
    const timer = setTimeout(() => {
      setAsked(platforms)
      void dispatch(getMetricsUserCore())
    }, PAUSE)
    return () => clearTimeout(timer)
  }, [dispatch, hasAccount, platforms])

  const refresh = () => {
    dispatch(setChartDataType('clicks'))
    dispatch(refreshFigures(() => dispatch(getMetricsUserCore())))
  }

  if (isLoading) return <LoadingPage style={styles.fill} />
  if (isCutOff) return <OfflinePage reload={refresh} />
  return (
    <ScrollView
      style={styles.fill}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
      refreshControl={<KelpaRefreshControl isRefreshing={isLoading} onRefresh={refresh} />}
    >
      <TotalView />
      <MetricsChartView />
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { paddingBottom: pt(60) },
})
