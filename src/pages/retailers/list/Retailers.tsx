import { useCallback } from 'react'
import { StyleSheet, View } from 'react-native'
import { openRetailers, refreshRetailers } from '@/actions/retailers/openRetailers'
import { GuidePop } from '@/components/guidance/GuidePop'
import { useVisit } from '@/components/screens/useVisit'
import { LoadingPage } from '@/components/waiting/LoadingPage'
import { OfflinePage } from '@/components/waiting/OfflinePage'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'
import { type RootState, useAppDispatch, useAppSelector } from '@/store/rootStore'
import { resetListTrackMapAndPending } from '@/store/trackUtil'
import type { ScreenProps } from '@/types/routes'
import { RetailerMissing } from './RetailerMissing'
import { RetailerRows } from './RetailerRows'
import { RetailerTabs } from './RetailerTabs'

/** All retailers, in two tabs: those that pay a share of the price, and those that pay an amount. */
export function Retailers({ route }: ScreenProps<'Retailers' | 'Retailers2'>) {
  const dispatch = useAppDispatch()
  const body = useAppSelector(whatShows)
  const hasTabs = useAppSelector(showsTabs)
  const from = route.params?.from

  useVisit(
    useCallback(() => {
      dispatch(openRetailers())
      return () => void dispatch(resetListTrackMapAndPending())
    }, [dispatch]),
  )

  return (
    <View style={styles.page}>
      {body === 'offline' ? (
        <OfflinePage descStyle={styles.offline} reload={() => dispatch(refreshRetailers())} />
      ) : (
        <>
          {hasTabs && <RetailerTabs />}
          {body === 'loading' && <LoadingPage style={styles.rest} />}
          {body === 'nothing' && <RetailerMissing />}
          {body === 'rows' && <RetailerRows from={from} />}
        </>
      )}
      <GuidePop id="postRetailers" style={styles.guide} />
      <GuidePop id="productRetailers" style={styles.guide} />
    </View>
  )
}

function whatShows({ retailers }: RootState) {
  if (retailers.retailersListError) return 'offline'
  if (!retailers.retailersListDone || retailers.fetchingRetailersList) return 'loading'
  return retailers.retailersList.data?.length ? 'rows' : 'nothing'
}

/** The tabs stay while one of them loads, and when only the other one has something to show. */
function showsTabs({ retailers }: RootState) {
  const { retailersList, retailersListDone, fetchingRetailersList } = retailers
  return (
    retailersListDone && (fetchingRetailersList || !!(retailersList.data?.length || retailersList.pagination?.total))
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  offline: { width: pt(472) },
  rest: { flex: 1 },
  guide: { top: pt(633) },
})
