import type { BillSummary, SourceType } from '@/types/money'

const NOTHING = { successAmount: 0, pendingAmount: 0, failureAmount: 0 }

/** The figures of the earnings screens, in cents. */
export function earningsFigures({ amount = [] }: Partial<BillSummary>) {
  const of = (source: SourceType) => amount.find(({ sourceType }) => sourceType === source) ?? NOTHING
  const orders = of('SourceTypeOrder')
  const rewards = of('SourceTypeActivity')
  const redeemed = of('SourceTypeWithdrawal').successAmount
  const approved = orders.successAmount + rewards.successAmount
  return {
    lifetime: approved + orders.pendingAmount + rewards.pendingAmount,
    confirmed: orders.successAmount,
    pending: orders.pendingAmount,
    failed: orders.failureAmount,
    rewards: rewards.successAmount,
    approved,
    balance: approved - redeemed,
    redeemed,
  }
}
