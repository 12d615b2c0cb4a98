import { type AskOptions, loadList, loadMore, type PagedList } from '@/actions/loadList'
import {
  setFetchingRewardListLoadMore,
  setRewardList,
  setRewardListDone,
  setRewardListError,
  setRewardListHasMore,
  setSearchPageParams,
} from '@/store/reward'
import { createAppAsyncThunk, type RootState } from '@/store/rootStore'
import type { JournalPage } from '@/types/referral'
import { journalPage } from '@/utils/answers/referral'
import { askActivity } from './activityCenter'
import { getCurrentActivityAid } from './fission'

const FIRST_PAGE: RootState['reward']['searchPageParams'] = { page: 1, count: 15 }

const journal: PagedList<JournalPage, typeof FIRST_PAGE> = {
  name: 'reward/rewardList',
  busyMore: setFetchingRewardListLoadMore,
  failed: setRewardListError,
  failedMore: setRewardListError,
  store({ taskJournalList, pagination: { total, count } }, { page } = FIRST_PAGE) {
    const hasMore = count > 0 && total > page * count
    return [
      setRewardList(taskJournalList),
      setRewardListDone(true),
      setRewardListHasMore(hasMore),
      setSearchPageParams(hasMore ? { ...FIRST_PAGE, page: page + 1, hasMore } : FIRST_PAGE),
    ]
  },
  next: ({ reward }) => reward.rewardListHasMore && reward.searchPageParams,
  join: ({ reward }, page) => ({ ...page, taskJournalList: [...reward.rewardList, ...page.taskJournalList] }),
}

/** Loads the creator's referral rewards from the newest on. */
export const getRenticeTaskDetailList = createAppAsyncThunk(
  'Reward/getRenticeTaskDetailList',
  async (_: undefined, { dispatch, getState }) => {
    if (!getState().fission.fissionAid) await dispatch(getCurrentActivityAid())
    const query = { aid: getState().fission.fissionAid, userRole: 0, returnAll: false }
    const ask = (page = FIRST_PAGE, options?: AskOptions) =>
      askActivity('taskJournalList', journalPage, { ...query, ...page, ...options })
    return dispatch(loadList(journal, ask))
  },
)

export const getRenticeTaskDetailListLoadMore = () => loadMore(journal)
