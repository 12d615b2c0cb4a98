import { useCallback } from 'react'
import { StyleSheet, View } from 'react-native'
import { searchProductHistory } from '@/actions/product/searchHistory'
import { useVisit } from '@/components/screens/useVisit'
import { COLORS } from '@/core/look/styles'
import { setSearchRetailersFloorQuery } from '@/store/retailers'
import { useAppDispatch } from '@/store/rootStore'
import { whenIdle } from '@/utils/whenIdle'

/** Only the search field in its header; what it finds opens on top. */
export function RetailersSearch() {
  const dispatch = useAppDispatch()
  useVisit(
    useCallback(() => {
      // The fields for products will have the recent searches at hand.
      whenIdle(() => void dispatch(searchProductHistory()))
      return () => void dispatch(setSearchRetailersFloorQuery(''))
    }, [dispatch]),
  )
  return <View style={styles.page} />
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
})
