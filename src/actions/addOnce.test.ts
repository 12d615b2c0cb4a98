import { rootStore } from '@/store/rootStore'
import { addOnce } from './addOnce'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('a press while the same is still being added adds nothing, but shows that it is on its way', async () => {
  let arrive = () => {}
  const add = jest.fn(() => new Promise<void>(resolve => (arrive = resolve)))
  const press = () => addOnce(['dress'], String, add)
  const isCovered = () => rootStore.getState().loading.loadingVisible.length > 0

  const first = press()
  jest.advanceTimersByTime(30_000)
  expect(isCovered()).toBe(false)
  const second = press()
  expect(isCovered()).toBe(true)
  arrive()
  await Promise.all([first, second])
  expect(isCovered()).toBe(false)
  expect(add).toHaveBeenCalledTimes(1)
})
