import { getCommissionView, getEarnings } from './commission'

const share = { commissionType: 'Percentage', commissionMax: 10, commissionAmountMax: 1250, currencySymbol: '$' }
const fixed = { commissionType: 'Amount', commissionMax: 5, commissionAmountMax: 550, currencySymbol: '' }

test.each([
  ['a share', share, 12500, '$12.50', '10%', '$12.50'],
  ['a share of a product without price', share, 0, '$12.50', '10%', '10%'],
  ['a fixed amount', fixed, 2000, 'Up to $5.50', '$5.50', '$5.50'],
  ['a fixed amount without price', fixed, 0, 'Up to $5', '$5', '$5'],
  ['nothing known', undefined, undefined, 'Up to $0', '$0', '$0'],
])('%s', (_, terms, price, earnings, rate, amount) => {
  expect(getEarnings(terms, price)).toBe(earnings)
  expect(getCommissionView(terms, price, true)).toBe(rate)
  expect(getCommissionView(terms, price, false)).toBe(amount)
})
