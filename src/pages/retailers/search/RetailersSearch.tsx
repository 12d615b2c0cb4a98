import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/core/look/styles'
import { setSearchRetailersFloorQuery } from '@/store/retailers'
import { useAppDispatch } from '@/store/rootStore'

/** Only the search field in its header; what it finds opens on top. */
export function RetailersSearch() {
  const dispatch = useAppDispatch()
  useEffect(() => () => void dispatch(setSearchRetailersFloorQuery('')), [dispatch])
  return <View style={styles.page} />
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
})
