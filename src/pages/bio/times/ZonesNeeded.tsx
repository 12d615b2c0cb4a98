import { type ReactNode, useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { initTimeZoneData } from '@/actions/bio/timeZones'
import { TextButton } from '@/components/buttons/TextButton'
import { LoadingDots } from '@/components/waiting/LoadingDots'
import { pt } from '@/core/look/pt'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'

/** Around controls for times, which wait until the zones have come. */
export function ZonesNeeded({ children }: { children: ReactNode }) {
  const dispatch = useAppDispatch()
  const hasZones = useAppSelector(state => state.link.timeZoneList.length > 0)
  const isLoading = useAppSelector(state => state.link.fetchingTimeZoneData)
  const load = () => void dispatch(initTimeZoneData())
  useEffect(() => {
    if (!hasZones) void dispatch(initTimeZoneData())
  }, [hasZones, dispatch])

  if (hasZones) return children
  return (
    <View style={styles.waiting}>
      {isLoading ? <LoadingDots /> : <TextButton title="Refresh" color="light" size="small" onPress={load} />}
    </View>
  )
}

const styles = StyleSheet.create({
  waiting: { height: pt(184), alignItems: 'center', justifyContent: 'center' },
})
