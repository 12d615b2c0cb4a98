import { formatTime } from './retailerTerms'

const moment = Date.UTC(2025, 2, 5, 15, 47)

test('terms name the time of their last change, in whatever form it comes', () => {
  const shown = [new Date(moment).toISOString(), moment, moment / 1000, ''].map(time =>
    formatTime({ metadata: { updatedTime: String(time) } }),
  )
  expect(shown[0]).toMatch(/^Mar [56], 2025 /)
  expect(shown).toEqual([shown[0], shown[0], shown[0], ''])
})
