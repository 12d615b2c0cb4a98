const { faults } = require('./animationThread')

// Whatever a test drew, also in a sheet that nobody looked at. The next test answers for its own faults.
afterEach(() => {
  const found = [...faults]
  faults.clear()
  expect(found).toEqual([])
})
