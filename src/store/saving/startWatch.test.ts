let mockCount = 0
let mockLeave = () => {}
jest.mock('@/platform/storage/crashMark', () => ({
  crashMark: {
    read: async () => mockCount,
    write: (count: number) => {
      mockCount = count
    },
  },
}))
jest.mock('@/platform/system/onLeave', () => ({
  onLeave: (callback: () => void) => {
    mockLeave = callback
  },
}))

/** The app as it starts after one crash. */
async function start() {
  mockCount = 1
  jest.resetModules()
  const watch: typeof import('./startWatch') = require('./startWatch')
  expect(await watch.crashedStarts()).toBe(1)
  return { ...watch, leave: mockLeave }
}
type App = Awaited<ReturnType<typeof start>>

beforeEach(() => jest.useFakeTimers())

test.each<[string, number, (app: App) => void]>([
  ['is killed by the system', 2, () => {}],
  [
    'breaks before its first screen',
    2,
    app => {
      app.appCrashed()
      app.leave()
    },
  ],
  [
    'breaks right after its first screen',
    2,
    app => {
      app.firstScreenDrawn()
      app.appCrashed()
      app.leave()
      jest.advanceTimersByTime(60_000)
    },
  ],
  [
    'is closed because no screen comes',
    2,
    app => {
      jest.advanceTimersByTime(11_000)
      app.leave()
    },
  ],
  ['is closed before its first screen', 1, app => app.leave()],
  [
    'is closed right after its first screen',
    1,
    app => {
      jest.advanceTimersByTime(11_000)
      app.firstScreenDrawn()
      app.leave()
    },
  ],
  [
    'stands, and breaks later',
    0,
    app => {
      app.firstScreenDrawn()
      jest.advanceTimersByTime(5000)
      app.appCrashed()
      app.leave()
    },
  ],
])('after one crash, a start that %s makes %i', async (_, count, run) => {
  run(await start())
  expect(mockCount).toBe(count)
})
