import { appForEachTest } from '@/actions/appOnServices.fake'
import { setFilterStatus } from '@/store/earnings'
import { rootStore } from '@/store/rootStore'
import { transaction } from '../../../server/seed/earnings'
import { getPaymentHistory, historyListLoadMore } from './paymentHistory'

const app = appForEachTest('u-ana')
const { dispatch, getState } = rootStore

test('payouts come page by page; those under way count as pending', async () => {
  const pending = Array.from({ length: 16 }, (_, day) =>
    transaction('SourceTypeWithdrawal', 5000, day * 24, 'TransactionStatePending'),
  )
  app.world.accounts['u-ana']?.transactions.push(...pending)

  dispatch(setFilterStatus('WithdrawalStatePending'))
  await dispatch(getPaymentHistory())
  await dispatch(historyListLoadMore())
  await dispatch(historyListLoadMore())
  expect(getState().earnings).toMatchObject({ paymentHistoryList: { data: { length: 16 } }, historyListHasMore: false })
  const asked = await app.requests('/kelpa/v1/bill/withdraw')
  expect(asked.map(({ query }) => query)).toMatchObject([
    { page: '1', state: ['WithdrawalStatePending', 'WithdrawalStateProcessing'] },
    { page: '2' },
  ])
})
