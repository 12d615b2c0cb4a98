import { loadTransactions, transactionActions } from '@/actions/earnings/transactions'
import type { Choice } from '@/components/overlays/ChoiceSheet'
import { trackClick, trackPageExposure } from '@/core/tracking/track'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import type { EarningSort } from '@/store/transactionList'
import type { Transaction } from '@/types/money'
import { AttributeBar } from './AttributeBar'
import { EarningItem } from './EarningItem'
import { EARNING_SORTS, ORDER_LISTS } from './orderLists'
import { TransactionsPage } from './TransactionsPage'

const renderItem = ({ item }: { item: Transaction }) => <EarningItem item={item} />

/** The orders of one state, newest first unless sorted otherwise. */
function OrderEarnings({ list }: { list: keyof typeof ORDER_LISTS }) {
  const dispatch = useAppDispatch()
  const { sortType, startUtc, endUtc } = useAppSelector(state => state[list])
  const { label, figure, event, place } = ORDER_LISTS[list]
  const { setEndUtc, setSortType, setStartUtc } = transactionActions(list)

  const report = (what: string, part: string, eventData?: object) =>
    trackClick(dispatch, { eventName: `${event}_${what}`, spmCurr: place(part), eventData })

  const sort = ({ value, label }: Choice<EarningSort>) => {
    report('status_filter', 'filter_way', { sort: label })
    dispatch(setSortType(value))
    void dispatch(loadTransactions(list))
  }

  return (
    <TransactionsPage
      list={list}
      label={label}
      figure={figure}
      renderItem={renderItem}
      onRefresh={() => {
        dispatch(setSortType('DATE_TO_LOW'))
        void dispatch(loadTransactions(list))
      }}
      bar={
        <AttributeBar
          choices={EARNING_SORTS}
          chosen={sortType}
          onChoose={sort}
          onDateChange={(start, end) => {
            dispatch(setStartUtc(start))
            dispatch(setEndUtc(end))
            void dispatch(loadTransactions(list))
          }}
          onDatePress={() => report('date_click', 'date', { start_date: startUtc, end_date: endUtc })}
          onSheetPress={() => {
            report('status_click', 'status')
            trackPageExposure(dispatch, { eventName: `${event}_status_expo`, spmCurr: place('filter_area') })
          }}
          onSheetCross={() => report('status_closed', 'close_filter')}
        />
      }
    />
  )
}

export const PendingEarnings = () => <OrderEarnings list="pendingEarnings" />
export const ConfirmedEarnings = () => <OrderEarnings list="confirmedEarnings" />
export const FailedEarnings = () => <OrderEarnings list="failedEarnings" />
