import { balanceAt } from './balanceAt'

test.each([
  ['whole dollars', 10, 3, ['10', '11', '12', '13', '13']],
  ['broken dollars, in halves', 10, 2.5, ['10.00', '10.50', '11.00', '11.50', '12.00', '12.50', '12.50']],
  ['whole dollars on a broken balance', 12.5, 2, ['12.50', '13.50', '14.50', '14.50']],
  ['nothing', 7, 0, ['7', '7']],
])('the balance counts up by %s', (_, lastRewards, increaseReward, shown) => {
  expect(shown.map((_, tick) => balanceAt(tick, lastRewards, increaseReward))).toEqual(shown)
})
