import { useLayoutEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { getRenticeTaskDetailList, getRenticeTaskDetailListLoadMore } from '@/actions/fission/reward'
import { BackToTop } from '@/components/lists/BackToTop'
import { RefreshFlatList } from '@/components/lists/RefreshFlatList'
import { SurprisedFace } from '@/components/pictures/SurprisedFace'
import { LoadingPage } from '@/components/waiting/LoadingPage'
import { OfflinePage } from '@/components/waiting/OfflinePage'
import { QuotedText } from '@/components/waiting/QuotedText'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'
import { resetRewardList } from '@/store/reward'
import { type AppDispatch, useAppDispatch, useAppSelector } from '@/store/rootStore'
import { RewardRow } from './RewardRow'
import { usePageScroll } from './usePageScroll'

/** From here on there is a button that leads back to the top. */
const FAR = 600

const load = (dispatch: AppDispatch) => {
  dispatch(resetRewardList())
  void dispatch(getRenticeTaskDetailList())
}

/** Every reward of the referral programme, claimed or on its way. */
export function DiscipleRewardsList() {
  const dispatch = useAppDispatch()
  const { rewardList, rewardListDone, rewardListError, ...reward } = useAppSelector(state => state.reward)
  const { isFar, onScroll, toTop } = usePageScroll(undefined, FAR)
  const reload = () => dispatch(load)
  useLayoutEffect(() => dispatch(load), [dispatch])

  if (!rewardListDone) {
    return (
      <View style={styles.page}>
        {rewardListError ? <OfflinePage descStyle={styles.offline} reload={reload} /> : <LoadingPage />}
      </View>
    )
  }
  if (!rewardList.length) {
    return (
      <View style={[styles.page, styles.empty]}>
        <QuotedText lines={[['*NO DATA* FOUND', SurprisedFace]]} />
      </View>
    )
  }
  return (
    <View style={styles.page}>
      <RefreshFlatList
        tabIndex={0} // no row takes the focus, and a keyboard scrolls what has it
        data={rewardList}
        renderItem={({ item }) => <RewardRow data={item} />}
        ItemSeparatorComponent={Line}
        showsVerticalScrollIndicator={false}
        refreshing={false}
        onRefresh={reload}
        onEndReached={() => dispatch(getRenticeTaskDetailListLoadMore())}
        onEndReachedThreshold={0.2}
        hasMore={reward.rewardListHasMore}
        fetchingLoadMore={reward.fetchingRewardListLoadMore}
        noMoreStyle={styles.footer}
        onScroll={onScroll}
      />
      {isFar && <BackToTop onPress={toTop} />}
    </View>
  )
}

const Line = () => <View style={styles.line} />

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  offline: { width: pt(472) },
  empty: { alignItems: 'center', justifyContent: 'center' },
  line: { height: pt(2), backgroundColor: COLORS.gray5 },
  footer: { height: pt(120), marginBottom: pt(34) },
})
