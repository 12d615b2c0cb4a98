import { _get } from '@/core/client/client'
import { setItemCollectionDetailList } from '@/store/collections'
import { rootStore } from '@/store/rootStore'
import { feedEntry } from '@/utils/answers/feed'
import { getCollectionDetail } from './collections'
import { lostConnection } from './pageService.fake'

jest.mock('@/core/client/client', () => ({ _get: jest.fn() }))

const { dispatch, getState } = rootStore

test('without a connection the tab of a collection shows none of the last one', async () => {
  const summer = { id: 'summer', data: [feedEntry({ id: 'a', type: 'Post' })] }
  dispatch(setItemCollectionDetailList({ data: summer }))
  jest.mocked(_get).mockRejectedValue(lostConnection())

  await dispatch(getCollectionDetail({ id: 'summer' }))
  expect(getState().collections.itemCollectionDetailList.data).toEqual(summer)
  await dispatch(getCollectionDetail({ id: 'gifts' }))
  expect(getState().collections.itemCollectionDetailList.data).toEqual({ id: 'gifts', data: [] })
})
