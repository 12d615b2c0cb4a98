import { useCallback, useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { catchUp, lastDays } from '@/actions/data/lastDays'
import { getDataSociaType } from '@/actions/data/metrics'
import { useUpToDate } from '@/components/screens/useUpToDate'
import { COLORS } from '@/core/look/styles'
import { setRange } from '@/store/data'
import { clearDetailChoices } from '@/store/dataDetail'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { signUpTime } from '@/store/userInfo'
import { CoreMetrics } from './CoreMetrics'
import { DataTabs } from './DataTabs'
import { DateBar } from './DateBar'
import { Details } from './Details'
import { Platforms } from './Platforms'

/** A creator's figures over a range of days, on the platforms that she chooses. */
export function Data() {
  const dispatch = useAppDispatch()
  const signUp = useAppSelector(signUpTime)
  const beginDate = useAppSelector(state => state.data.beginDate)
  const endDate = useAppSelector(state => state.data.endDate)
  const [tab, setTab] = useState(0)

  useEffect(() => {
    dispatch(setRange({ ...lastDays(30, signUp), period: '30', socialType: [], socialTypeChecks: [] }))
    dispatch(clearDetailChoices())
  }, [dispatch, signUp])

  useEffect(() => {
    if (beginDate && endDate) void dispatch(getDataSociaType())
  }, [dispatch, beginDate, endDate])

  // Whoever comes back to an empty page may find more now.
  const isEmpty = useAppSelector(({ data }) => !data.fetchingDataSociaType && !data.socialType.length)
  const lookAgain = useEffectEvent(() => {
    dispatch(catchUp)
    if (isEmpty && beginDate) void dispatch(getDataSociaType())
  })
  useUpToDate(useCallback(() => lookAgain(), []))

  return (
    <View style={styles.page}>
      <DataTabs active={tab} onChange={setTab} />
      <DateBar />
      <Platforms />
      {tab === 0 ? <CoreMetrics /> : <Details />}
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
})
