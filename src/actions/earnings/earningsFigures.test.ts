import { earningsFigures } from './earningsFigures'

test('the figures add up; money on its way out counts once it is paid', () => {
  const rows = [
    { sourceType: 'SourceTypeOrder', successAmount: 1200, pendingAmount: 500, failureAmount: 70 },
    { sourceType: 'SourceTypeActivity', successAmount: 300, pendingAmount: 40, failureAmount: 9 },
    { sourceType: 'SourceTypeWithdrawal', successAmount: 1600, pendingAmount: 111, failureAmount: 222 },
  ] as const
  expect(earningsFigures({ amount: [...rows] })).toEqual({
    lifetime: 2040,
    confirmed: 1200,
    pending: 500,
    failed: 70,
    rewards: 300,
    approved: 1500,
    balance: -100,
    redeemed: 1600,
    ordersWithPending: 1700,
    rewardsWithPending: 340,
    notRedeemed: 440,
  })
  expect(earningsFigures({})).toMatchObject({ lifetime: 0, balance: 0 })
})
