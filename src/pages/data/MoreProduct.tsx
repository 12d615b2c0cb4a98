import { useCallback } from 'react'
import { StyleSheet, View } from 'react-native'
import { loadDetails } from '@/actions/data/details'
import { Flex } from '@/components/Flex'
import { useVisit } from '@/components/screens/useVisit'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'
import { setMoreProductSortType } from '@/store/dataDetail'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { DetailPages } from './DetailPages'
import { SortButton } from './SortButton'

/** The products of one post. */
export function MoreProduct() {
  const dispatch = useAppDispatch()
  const { moreProductSortType, fetchingMoreProducts } = useAppSelector(state => state.dataDetail)

  useVisit(useCallback(() => () => void dispatch(setMoreProductSortType('SortTypeClick')), [dispatch]))
  const load = () => void dispatch(loadDetails('moreProductList'))

  return (
    <View style={styles.page}>
      <Flex style={styles.header}>
        <SortButton
          id="moreSortBy"
          sort={moreProductSortType}
          onChange={sort => {
            dispatch(setMoreProductSortType(sort))
            load()
          }}
        />
      </Flex>
      <DetailPages list="moreProductList" isLoading={fetchingMoreProducts} onRefresh={load} />
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  header: { height: pt(88), paddingHorizontal: pt(32), justifyContent: 'flex-end' },
})
