const { reported } = require('./animationThread')

// Whatever a test drew, also in a sheet that nobody looked at.
afterEach(() => expect([...reported]).toEqual([]))
