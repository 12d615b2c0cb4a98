/*
 * Checks the earnings texts and the rules for old price and discount against literal cases. The
 * first table passes one set of terms and one price to four functions, so that a row shows how
 * their answers differ for the same product.
 */
import { estimateShowPrice, getCommissionView, getDiscount, getEarnings, showEstTitle } from './commission'

/**
 * `commissionMax` is the rate in percent, while `commissionAmountMax` counts hundredths: 1250 is
 * written as 12.50.
 */
const share = { commissionType: 'Percentage', commissionMax: 10, commissionAmountMax: 1250, currencySymbol: '$' }
const fixed = { commissionType: 'Amount', commissionMax: 5, commissionAmountMax: 550, currencySymbol: '' }

test.each([
  ['a share', share, 12500, '$12.50', '10%', '$12.50', 'Est.earning: '],
  ['a share of a product without price', share, 0, '$12.50', '10%', '10%', 'Est. commission:up to '],
  ['a fixed amount', fixed, 2000, 'Up to $5.50', '$5.50', '$5.50', 'Est.earning: '],
  ['a fixed amount without price', fixed, 0, 'Up to $5', '$5', '$5', 'Est. commission:up to '],
  ['nothing known', undefined, undefined, 'Up to $0', '$0', '$0', 'Est.earning: '],
])('%s', (_, terms, price, earnings, rate, amount, title) => {
  expect(getEarnings(terms, price)).toBe(earnings)
  expect(getCommissionView(terms, price, true)).toBe(rate)
  expect(getCommissionView(terms, price, false)).toBe(amount)
  expect(showEstTitle(terms, price).title).toBe(title)
})

// The two answers are independent: at 33.5 with equal prices the label appears but no old price,
// and 0.5 is below the limit of 1.
test.each([
  [{ discount: 20, msrp: 1250, price: 1000 }, true, '-20%'],
  [{ discount: 33.5, msrp: 1000, price: 1000 }, false, '-33.5%'],
  [{ discount: 0.5, msrp: 1250, price: 1000 }, false, undefined],
  [{}, false, undefined],
])('the old price and discount of %j', (price, showsOldPrice, discount) => {
  const product = { sku: { price } }
  expect(estimateShowPrice(product)).toBe(showsOldPrice)
  expect(getDiscount(product)).toBe(discount)
})
