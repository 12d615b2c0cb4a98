import dayjs from 'dayjs'
import { type ReactElement, type ReactNode, useCallback, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { getBillSummary } from '@/actions/earnings/billSummary'
import { earningsFigures } from '@/actions/earnings/earningsFigures'
import {
  loadMoreTransactions,
  loadTransactions,
  type TransactionList,
  transactionActions,
} from '@/actions/earnings/transactions'
import { RefreshFlatList } from '@/components/lists/RefreshFlatList'
import { useVisit } from '@/components/screens/useVisit'
import { LoadingPage } from '@/components/waiting/LoadingPage'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { signUpTime } from '@/store/userInfo'
import type { Transaction } from '@/types/money'
import { EarningEmpty } from './EarningEmpty'
import { EarningsBanner } from './EarningsBanner'

interface TransactionsPageProps {
  list: TransactionList
  label: string
  figure: keyof ReturnType<typeof earningsFigures>
  bar: ReactNode
  renderItem: (row: { item: Transaction; index: number }) => ReactElement
  onRefresh: () => void
  /** What else changes the look of the rows. */
  extraData?: unknown
}

/** A total above the transactions that make it up. */
export function TransactionsPage({
  list,
  label,
  figure,
  bar,
  renderItem,
  onRefresh,
  extraData,
}: TransactionsPageProps) {
  const dispatch = useAppDispatch()
  const amount = useAppSelector(state => earningsFigures(state.home.billSummaryData)[figure])
  const { transactions, fetching, hasMore, sortType, sourceType, startUtc, endUtc } = useAppSelector(
    state => state[list],
  )
  const signUp = useAppSelector(signUpTime)
  const [isOpening, setOpening] = useState(true)
  const isPulled = useRef(false)

  const open = useCallback(() => {
    dispatch(transactionActions(list).reset()) // The app may have been closed with the list open.
    const range = { startUtc: dayjs(signUp).startOf('day').valueOf(), endUtc: dayjs().endOf('day').valueOf() }
    void dispatch(getBillSummary({ isHome: false }))
    let isOver = false
    void dispatch(loadTransactions(list, range)).then(() => {
      if (!isOver) setOpening(false)
    })
    return () => {
      isOver = true
      dispatch(transactionActions(list).reset())
      setOpening(true)
    }
  }, [dispatch, list, signUp])
  useVisit(open)

  const refresh = () => {
    isPulled.current = true
    void dispatch(getBillSummary({ isHome: false })) // the rows add up to it
    onRefresh()
  }
  const goOn = () => {
    isPulled.current = false
    void dispatch(loadMoreTransactions(list))
  }

  if (isOpening) return <LoadingPage style={styles.page} />
  return (
    <View style={styles.page}>
      <EarningsBanner list={list} label={label} amount={amount} />
      {bar}
      <RefreshFlatList
        // What was chosen shows from its start.
        key={[sortType, sourceType, startUtc, endUtc].join()}
        data={transactions}
        extraData={extraData}
        renderItem={renderItem}
        showsVerticalScrollIndicator={false}
        ListEmptyComponent={<EarningEmpty list={list} reload={refresh} />}
        refreshing={fetching && isPulled.current && transactions.length > 0}
        onRefresh={refresh}
        onEndReached={goOn}
        hasMore={hasMore}
        fetchingLoadMore={fetching && !isPulled.current}
        noFooter
        hideNoMoreTitle={!transactions.length}
        noMoreStyle={styles.end}
        contentContainerStyle={styles.content}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  end: { marginTop: pt(32) },
  content: { paddingBottom: pt(100) },
})
