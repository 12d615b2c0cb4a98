import { chartOption } from './chartOption'

const day = { date: Date.UTC(2024, 0, 5) / 1000, impressions: 0, clicks: 1234, orders: 0, commissions: 50_000_000 }
const series = { daily: [day] }

test('each known platform has a line in its colour; money needs more room', () => {
  const daily = { Total: series, Elsewhere: series, Others: series }
  const clicks = chartOption({ daily, figure: 'clicks', unit: 1 })
  expect(clicks).toMatchObject({
    color: ['#1160F9', '#27AE60'],
    grid: { left: 95 },
    xAxis: { data: ['Jan 5, 2024'] },
    // a single day makes no line
    series: [{ name: 'Total', data: [1234], symbolSize: 8 }, { name: 'Others' }],
  })
  expect(chartOption({ daily, figure: 'commissions', unit: 1 })).toMatchObject({ grid: { left: 145 } })
})
