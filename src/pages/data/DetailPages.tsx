import type { ReactElement } from 'react'
import { StyleSheet } from 'react-native'
import { loadMoreDetails } from '@/actions/data/details'
import { RefreshFlatList } from '@/components/lists/RefreshFlatList'
import { LoadingPage } from '@/components/waiting/LoadingPage'
import { OfflinePage } from '@/components/waiting/OfflinePage'
import { pt } from '@/core/look/pt'
import type { DetailList } from '@/store/dataDetail'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import type { LinkMetrics, PostMetrics, ProductMetrics } from '@/types/metrics'
import { LinkCard, PostCard, ProductCard, TotalCard } from './DetailCards'
import { NoData } from './NoData'

type Row = PostMetrics | ProductMetrics | LinkMetrics

function renderItem({ item }: { item: Row }): ReactElement {
  if ('id' in item) return <PostCard post={item} />
  return 'productId' in item ? <ProductCard product={item} /> : <LinkCard link={item} />
}

interface DetailPagesProps {
  list: DetailList
  isLoading: boolean
  onRefresh: () => void
}

/** One of the lists below its totals. */
export function DetailPages({ list, isLoading, onRefresh }: DetailPagesProps) {
  const dispatch = useAppDispatch()
  const { data, pagination, total, hasFailed } = useAppSelector(state => state.dataDetail[list])
  const isLoadingMore = useAppSelector(state => state.dataDetail.fetchingLoadMore)

  if (isLoading) return <LoadingPage style={styles.fill} />
  if (hasFailed) return <OfflinePage reload={onRefresh} />
  return (
    <RefreshFlatList<Row>
      data={data}
      renderItem={renderItem}
      getItemType={row => ('id' in row ? 'post' : 'productId' in row ? 'product' : 'link')}
      showsVerticalScrollIndicator={false}
      ListHeaderComponent={<TotalCard total={total} hasFigures={list !== 'linkList'} />}
      ListEmptyComponent={NoData}
      onRefresh={onRefresh}
      onEndReached={() => void dispatch(loadMoreDetails(list))}
      hasMore={pagination.total > data.length}
      fetchingLoadMore={isLoadingMore}
      noFooter
      noMoreStyle={styles.end}
    />
  )
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  end: { height: pt(100) },
})
