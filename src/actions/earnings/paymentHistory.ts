import dayjs from 'dayjs'
import { type AskOptions, loadList, loadMore, type PagedList } from '@/actions/loadList'
import { _get } from '@/core/client/client'
import {
  setFetchingHistoryList,
  setFetchingHistoryListLoadMore,
  setFilterStatus,
  setHistoryListError,
  setHistoryListHasMore,
  setPaymentHistoryList,
  type WithdrawalState,
} from '@/store/earnings'
import { type AppDispatch, createAppAsyncThunk } from '@/store/rootStore'
import type { Page } from '@/types/common'
import type { Transaction } from '@/types/money'
import { transaction } from '@/utils/answers/money'
import { joinPages, pageOf } from '@/utils/answers/page'

const COUNT = 15

/** To the creator these are one state each. */
const TOGETHER: { [State in WithdrawalState]?: WithdrawalState[] } = {
  WithdrawalStatePending: ['WithdrawalStatePending', 'WithdrawalStateProcessing'],
  WithdrawalStateFailure: ['WithdrawalStateFailure', 'WithdrawalStateClosed'],
}

const history: PagedList<Page<Transaction>, number> = {
  name: 'earnings/paymentHistoryList',
  busy: setFetchingHistoryList,
  busyMore: setFetchingHistoryListLoadMore,
  failed: setHistoryListError,
  store: (list, page = 1) => [
    setPaymentHistoryList(list),
    setHistoryListHasMore((list.pagination?.total ?? 0) > page * COUNT),
  ],
  next: ({ earnings: { historyListHasMore, paymentHistoryList } }) =>
    historyListHasMore && Math.ceil((paymentHistoryList.data?.length ?? 0) / COUNT) + 1,
  join: ({ earnings }, page) => joinPages(earnings.paymentHistoryList, page),
}

/** Loads the creator's payouts of the chosen state and days. */
export const getPaymentHistory = createAppAsyncThunk(
  'Earnings/getPaymentHistory',
  (_: undefined, { dispatch, getState }) => {
    const { filterStatus, startUtc, endUtc } = getState().earnings
    const data = {
      sortField: 'DATE',
      sortOrder: 'DESC',
      state: TOGETHER[filterStatus] ?? filterStatus,
      startUtc: dayjs(startUtc || dayjs().subtract(30, 'day')).unix(),
      endUtc: dayjs(endUtc || undefined).unix(),
    }
    const ask = (page = 1, options?: AskOptions) =>
      _get(
        { apiUrl: '/kelpa/v1/bill/withdraw', data: { page, count: COUNT, ...data, ...options } },
        pageOf(transaction),
      )
    return dispatch(loadList(history, ask))
  },
)

export const historyListLoadMore = createAppAsyncThunk('Earnings/historyListLoadMore', (_: undefined, { dispatch }) =>
  dispatch(loadMore(history)),
)

export const historySortByItemChecked = (state: WithdrawalState) => (dispatch: AppDispatch) => {
  dispatch(setFilterStatus(state))
  void dispatch(getPaymentHistory())
}
