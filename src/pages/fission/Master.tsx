import { useCallback, useEffect, useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { getMoreInvitees } from '@/actions/fission/fission'
import { BackToTop } from '@/components/lists/BackToTop'
import { RefreshFlatList } from '@/components/lists/RefreshFlatList'
import { COLORS } from '@/core/look/styles'
import { trackPageExposure } from '@/core/tracking/track'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import type { Invitee } from '@/types/referral'
import { RUNTIME_STATUS } from '@/types/referralCodes'
import type { PageProps } from './Disciple'
import { fissionEvent } from './fissionEvent'
import { InviteDetails } from './invitees/InviteDetails'
import { InviteeRow } from './invitees/InviteeRow'
import { Rule } from './rules/Rule'
import { PageTop } from './top/PageTop'
import { usePageScroll } from './usePageScroll'

/** The first row: what follows are the creators whom this one has brought. */
const HEADING = 'heading'
type Row = Invitee | typeof HEADING

/** How to invite others, and what each of them brings. */
export function Master({ source, sourceId, onPageScroll }: PageProps) {
  const dispatch = useAppDispatch()
  const isRunning = useAppSelector(state => state.fission.runtimeStatus === RUNTIME_STATUS.RUNNING)
  const invitees = useAppSelector(state => state.fission.apprenticeTaskListInfo)
  const hasMore = useAppSelector(state => state.fission.apprenticeTaskListInfoHasMore)
  const fetchingLoadMore = useAppSelector(state => state.fission.fetchingApprenticeTaskListInfo)
  const { isFar, onScroll, toTop } = usePageScroll(onPageScroll)
  const rows = useMemo((): Row[] => (isRunning ? [HEADING, ...invitees] : []), [isRunning, invitees])

  useEffect(() => {
    const eventData = { source, source_id: sourceId }
    trackPageExposure(dispatch, fissionEvent('inviterpage', 'inviter_pageview', eventData))
  }, [dispatch, source, sourceId])

  const [isSeen, setSeen] = useState(false)
  useEffect(() => {
    if (isSeen) trackPageExposure(dispatch, fissionEvent('inviterpage', 'invitee_details_expose'))
  }, [dispatch, isSeen])
  const look = useCallback(({ viewableItems }: { viewableItems: unknown[] }) => {
    if (viewableItems.length) setSeen(true)
  }, [])

  return (
    <View style={styles.page}>
      <RefreshFlatList
        data={rows}
        keyExtractor={(row, index) => (row === HEADING ? row : `${index} ${row.apprenticeInfo.creatorCid}`)}
        getItemType={row => (row === HEADING ? row : 'invitee')}
        renderItem={({ item }) => (item === HEADING ? <InviteDetails /> : <InviteeRow data={item} />)}
        ListHeaderComponent={
          <PageTop>
            <Rule />
          </PageTop>
        }
        hideNoMoreTitle={!isRunning || !invitees.length}
        noFooter
        noMoreStyle={styles.end}
        {...{ hasMore, fetchingLoadMore }}
        showsVerticalScrollIndicator={false}
        onScroll={onScroll}
        onEndReached={() => dispatch(getMoreInvitees())}
        onViewableItemsChanged={look}
      />
      {isFar && <BackToTop onPress={toTop} />}
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.accountBack },
  end: { height: 'auto', paddingVertical: 32, backgroundColor: 'transparent' },
})
