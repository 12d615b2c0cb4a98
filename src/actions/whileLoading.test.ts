import { leaveLoading } from '@/store/loading'
import { rootStore } from '@/store/rootStore'
import { setCurrentRouter } from '@/store/router'
import { whileLoading } from './whileLoading'

const { dispatch, getState } = rootStore

/** Something that `screen` waits for; the function ends it. */
function begin(screen: string) {
  dispatch(setCurrentRouter(screen))
  let end = () => {}
  const ended = whileLoading(() => new Promise<void>(resolve => (end = resolve)))
  return async () => {
    end()
    await ended
  }
}
const covered = () => getState().loading.loadingVisible.map(({ screen }) => screen)

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('the loading layer lies over the screen that waits, until the last thing is there', async () => {
  const endFirst = begin('Profile')
  const endSecond = begin('Profile')
  const endOther = begin('SignUp')
  await endFirst()
  await expect(whileLoading(() => Promise.reject(new Error('refused')))).rejects.toThrow('refused')
  expect(covered()).toEqual(['Profile', 'SignUp'])
  await endSecond()
  expect(covered()).toEqual(['SignUp'])
  await endOther()
  expect(covered()).toEqual([])
})

test('it goes after 30 s, each time counted anew, and when the creator leaves', async () => {
  const endFirst = begin('Profile')
  jest.advanceTimersByTime(20_000)
  await endFirst()
  begin('Profile')
  jest.advanceTimersByTime(29_999)
  expect(covered()).toEqual(['Profile'])
  jest.advanceTimersByTime(1)
  expect(covered()).toEqual([])

  begin('SignUp')
  dispatch(leaveLoading({ screen: 'SignUp' }))
  expect(covered()).toEqual([])
})
