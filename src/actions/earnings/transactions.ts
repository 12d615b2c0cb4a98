import { type AskOptions, loadList, loadMore, type PagedList } from '@/actions/loadList'
import { _get } from '@/core/client/client'
import { billingDetailsSlice } from '@/store/billingDetails'
import { confirmedEarningsSlice } from '@/store/confirmedEarnings'
import { failedEarningsSlice } from '@/store/failedEarnings'
import { pendingEarningsSlice } from '@/store/pendingEarnings'
import type { AppDispatch, RootState } from '@/store/rootStore'
import type { EarningSort } from '@/store/transactionList'
import type { Page } from '@/types/common'
import type { Transaction } from '@/types/money'
import { transaction } from '@/utils/answers/money'
import { joinPages, pageOf } from '@/utils/answers/page'

const COUNT = 10

const SORTS: Record<EarningSort, object> = {
  DATE_TO_LOW: { sortField: 'DATE', sortOrder: 'DESC' },
  AMOUNT_TO_LOW: { sortField: 'AMOUNT', sortOrder: 'DESC' },
  AMOUNT_TO_HIGH: { sortField: 'AMOUNT', sortOrder: 'ASC' },
}

const ALL_SOURCES = ['SourceTypeOrder', 'SourceTypeActivity', 'SourceTypeWithdrawal']

/** What each list asks for. */
const LISTS = {
  pendingEarnings: { ...pendingEarningsSlice, state: 'TransactionStatePending' },
  confirmedEarnings: { ...confirmedEarningsSlice, state: 'TransactionStateSuccess' },
  failedEarnings: { ...failedEarningsSlice, state: 'TransactionStateFailure' },
  billingDetails: { ...billingDetailsSlice, state: 'TransactionStateSuccess' },
}

export type TransactionList = keyof typeof LISTS

export const transactionActions = (name: TransactionList) => LISTS[name].actions

const choicesOf = ({ sortType, sourceType, startUtc, endUtc }: RootState[TransactionList]) =>
  [sortType, sourceType, startUtc, endUtc].join()

function pagesOf(name: TransactionList): PagedList<Page<Transaction>, number> {
  const { setError, setFetching, setHasMore, setTransactions } = LISTS[name].actions
  const failed = (hasFailed: boolean) => (dispatch: AppDispatch) => {
    dispatch(setError(hasFailed))
    if (hasFailed && name === 'billingDetails') dispatch(setTransactions([]))
  }
  return {
    name: `${name}/transactions`,
    busy: setFetching,
    busyMore: setFetching,
    failed,
    failedMore: failed,
    store: ({ data, pagination }, page = 1) => [
      setTransactions(data),
      setHasMore((pagination?.total ?? 0) > Math.max(data.length, page * COUNT)),
    ],
    next({ [name]: { hasMore, transactions } }) {
      return hasMore && transactions.length > 0 && Math.ceil(transactions.length / COUNT) + 1
    },
    join: ({ [name]: { transactions } }, page) => joinPages({ data: transactions }, page),
  }
}

function query(name: TransactionList, { sortType, sourceType }: RootState[TransactionList]) {
  const { state } = LISTS[name]
  if (name !== 'billingDetails') return { ...SORTS[sortType], sourceType: 'SourceTypeOrder', state }
  return {
    sortField: 'UPDATED',
    sortOrder: 'DESC',
    sourceType: sourceType === 'All' ? ALL_SOURCES : sourceType,
    state,
  }
}

const seconds = (milliseconds: number) => Math.floor(milliseconds / 1000)

/** Loads a list from its start, in the chosen range unless another one is given. */
export const loadTransactions =
  (name: TransactionList, range?: { startUtc: number; endUtc: number }) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    const list = getState()[name]
    const { setChoices, setTransactions } = transactionActions(name)
    const choices = choicesOf(list)
    // Rows of other days would be taken for those now chosen.
    if (choices !== list.choices) dispatch(setTransactions([]))
    dispatch(setChoices(choices))
    const { startUtc, endUtc } = range ?? list
    const data = { ...query(name, list), startUtc: seconds(startUtc), endUtc: seconds(endUtc) }
    const ask = (page = 1, options?: AskOptions) =>
      _get(
        { apiUrl: '/kelpa/v1/bill/transactions', data: { page, count: COUNT, ...data, ...options } },
        pageOf(transaction),
      )
    return dispatch(loadList(pagesOf(name), ask))
  }

export const loadMoreTransactions = (name: TransactionList) => loadMore(pagesOf(name))
