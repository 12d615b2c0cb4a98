import { useCallback } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { requestFloors } from '@/actions/retailers/requestFloors'
import { getRetailersFloorData } from '@/actions/retailers/retailers'
import { KelpaRefreshControl } from '@/components/lists/KelpaRefreshControl'
import { useVisit } from '@/components/screens/useVisit'
import { LoadingPage } from '@/components/waiting/LoadingPage'
import { OfflinePage } from '@/components/waiting/OfflinePage'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { Floor } from './Floor'

/** What the editors have arranged about retailers. */
export function FloorRetailers() {
  const dispatch = useAppDispatch()
  const floors = useAppSelector(state => state.retailers.retailersFloor)
  const isDone = useAppSelector(state => state.retailers.retailersFloorDone)
  const hasFailed = useAppSelector(state => state.retailers.retailersFloorError)
  const isLoading = useAppSelector(state => state.retailers.fetchingRetailersFloor)

  useVisit(useCallback(() => dispatch(requestFloors()), [dispatch]))

  if (hasFailed) {
    return <OfflinePage descStyle={styles.offline} reload={() => dispatch(requestFloors())} />
  }
  if (!isDone) return <LoadingPage />
  return (
    <ScrollView
      style={styles.page}
      contentContainerStyle={styles.floors}
      showsVerticalScrollIndicator={false}
      refreshControl={
        <KelpaRefreshControl isRefreshing={isLoading} onRefresh={() => void dispatch(getRetailersFloorData())} />
      }
    >
      {floors.map((floor, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: floors have no name, and come anew as a whole
        <Floor key={index} floor={floor} />
      ))}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  floors: { paddingTop: pt(8), paddingBottom: pt(80) },
  offline: { width: pt(472), letterSpacing: pt(-1) },
})
