import { _get } from '@/core/client/client'
import {
  setChangeClickCollection,
  setCollectionsList,
  setCurrentItemIndex,
  setItemCollectionDetailList,
} from '@/store/collections'
import { rootStore } from '@/store/rootStore'
import { feedEntry } from '@/utils/answers/feed'
import { getCollectionDetail, getCollectionsList } from './collections'
import { lostConnection, refusal } from './pageService.fake'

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

test('the chosen tab stays chosen when another collection comes before it, until it goes itself', async () => {
  const collection = (id: string) => ({ id, name: id, itemCount: 1 })
  const shown = async (...ids: string[]) => {
    jest.mocked(_get).mockResolvedValue({ data: ids.map(collection) } as never)
    await dispatch(getCollectionsList())
    const { changeClickCollection, collectionsList, currentItemIndex } = getState().collections
    return changeClickCollection && collectionsList[currentItemIndex]?.id
  }
  dispatch(setCollectionsList([collection('gifts'), collection('summer')]))
  dispatch(setCurrentItemIndex(1))
  dispatch(setChangeClickCollection(true))

  expect(await shown('weekend', 'gifts', 'summer')).toBe('summer')
  expect(await shown('weekend', 'gifts')).toBe(false)
})

test('a tab whose collection was deleted elsewhere makes way for the whole shop', async () => {
  dispatch(setChangeClickCollection(true))
  jest.mocked(_get).mockRejectedValue(refusal(5))
  await dispatch(getCollectionDetail({ id: 'summer' }))
  expect(getState().collections.changeClickCollection).toBe(false)
  expect(getState().mention.mentionText).toBe('This collection no longer exists.')
})
