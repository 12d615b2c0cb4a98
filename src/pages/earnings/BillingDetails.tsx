import { useCallback, useState } from 'react'
import { loadTransactions, transactionActions } from '@/actions/earnings/transactions'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import type { Transaction } from '@/types/money'
import { AttributeBar } from './AttributeBar'
import { BillingItem } from './BillingItem'
import { TransactionsPage } from './TransactionsPage'

const LIST = 'billingDetails'
const { setEndUtc, setSourceType, setStartUtc } = transactionActions(LIST)

const TYPES = [
  { value: 'All', label: 'All' },
  { value: 'SourceTypeOrder', label: 'Order earnings' },
  { value: 'SourceTypeActivity', label: 'Event rewards' },
  { value: 'SourceTypeWithdrawal', label: 'Redeemed' },
] as const

/** All that was earned or paid out. One row at a time shows its details. */
export function BillingDetails() {
  const dispatch = useAppDispatch()
  const sourceType = useAppSelector(state => state.billingDetails.sourceType)
  const [opened, setOpened] = useState<Transaction>()

  const renderItem = useCallback(
    ({ item }: { item: Transaction }) => (
      <BillingItem item={item} isOpen={item === opened} onPress={() => setOpened(item === opened ? undefined : item)} />
    ),
    [opened],
  )
  const load = () => void dispatch(loadTransactions(LIST))

  return (
    <TransactionsPage
      list={LIST}
      label="Balance:"
      figure="balance"
      renderItem={renderItem}
      extraData={opened}
      onRefresh={load}
      bar={
        <AttributeBar
          isFilter
          choices={TYPES}
          chosen={sourceType}
          onChoose={({ value }) => {
            dispatch(setSourceType(value))
            load()
          }}
          onDateChange={(start, end) => {
            dispatch(setStartUtc(start))
            dispatch(setEndUtc(end))
            load()
          }}
        />
      }
    />
  )
}
