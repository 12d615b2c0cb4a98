import type { BillSummary, SourceType } from '@/types/money'

const NOTHING = { successAmount: 0, pendingAmount: 0, failureAmount: 0 }

/** What a creator has earned, as `getBillSummary` loads it, added up for all screens that show a part. In cents. */
export function earningsFigures({ amount = [] }: Partial<BillSummary>) {
  const of = (source: SourceType) => amount.find(({ sourceType }) => sourceType === source) ?? NOTHING
  const orders = of('SourceTypeOrder')
  const rewards = of('SourceTypeActivity')
  const redeemed = of('SourceTypeWithdrawal').successAmount
  const approved = orders.successAmount + rewards.successAmount
  const lifetime = approved + orders.pendingAmount + rewards.pendingAmount
  return {
    lifetime,
    confirmed: orders.successAmount,
    pending: orders.pendingAmount,
    failed: orders.failureAmount,
    rewards: rewards.successAmount,
    approved,
    balance: approved - redeemed,
    redeemed,
    /** Home counts what is pending as earned. */
    ordersWithPending: orders.successAmount + orders.pendingAmount,
    rewardsWithPending: rewards.successAmount + rewards.pendingAmount,
    /** What she gives up with her account. */
    notRedeemed: lifetime - redeemed,
  }
}
