import { reportMistake } from '@/platform/system/crash'
import { rootStore } from '@/store/rootStore'
import { getPaypalUrl, setFirstName } from './account/account'
import { appForEachTest } from './appOnServices.fake'
import { getCreatorCenterData } from './home/home'

jest.mock('@/platform/system/crash', () => ({ reportMistake: jest.fn() }))

const app = appForEachTest('u-ana')
beforeEach(() => {
  jest.mocked(reportMistake).mockClear()
})

const { dispatch } = rootStore

const faulty = (): never => {
  throw new TypeError('not a function')
}

test.each([
  ['ends', () => dispatch(setFirstName({ username: 'A', route: {}, moveOn: faulty }))],
  ['is caught with the failures of', () => dispatch(getPaypalUrl({ setUrl: faulty }))],
])('a mistake of ours that %s an action is reported', async (_, act) => {
  await act()
  expect(reportMistake).toHaveBeenCalledTimes(1)
  expect(reportMistake).toHaveBeenCalledWith(expect.objectContaining({ message: 'not a function' }))
})

test.each([
  ['no connection', { drop: true }],
  ['a service that is down', { status: 500 }],
  ['an answer that is none', { status: 200, body: '' }],
])('%s is no mistake of ours', async (_, fault) => {
  await app.fail({ path: '/*', times: 2, ...fault })
  await dispatch(getCreatorCenterData())
  await dispatch(getPaypalUrl({ setUrl: faulty }))
  expect(reportMistake).not.toHaveBeenCalled()
})
