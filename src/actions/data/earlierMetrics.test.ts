import { _get } from '@/core/client/client'
import { rootStore } from '@/store/rootStore'
import { RequestError } from '@/utils/RequestError'
import { getTopPostsList } from './earlierMetrics'

jest.mock('@/core/client/client', () => ({ _get: jest.fn() }))

const rows = (...names: string[]) => names.map(name => ({ name }))
const answer = (names: string[], total: number) =>
  jest.mocked(_get).mockResolvedValueOnce({ data: rows(...names), pagination: { hasmore: true, total } } as never)

test('top posts come page by page, the best three from the first one, and go with a failure', async () => {
  const { dispatch, getState } = rootStore
  answer(['a', 'b', 'c', 'd'], 5)
  await dispatch(getTopPostsList({ page: 1, sort: 'SortTypeClick' }))
  expect(getState().dataPosts).toMatchObject({ topList: rows('a', 'b', 'c'), hasMore: true })
  answer(['e'], 5)
  await dispatch(getTopPostsList({ page: 2, sort: 'SortTypeClick' }))
  expect(getState().dataPosts).toMatchObject({ topList: rows('a', 'b', 'c'), list: { length: 5 }, hasMore: false })

  jest.mocked(_get).mockRejectedValueOnce(new RequestError('No answer'))
  await dispatch(getTopPostsList({ page: 1 }))
  expect(getState().dataPosts).toMatchObject({ topList: [], list: [] })
})
