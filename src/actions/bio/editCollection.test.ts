import { _get, _post } from '@/core/client/client'
import { setEditCollectionsParams, setLocalDeleteItemData, setLocalItemData, setPostList } from '@/store/collections'
import { forgetAccount } from '@/store/rootReducer'
import { rootStore } from '@/store/rootStore'
import type { FeedEntry } from '@/types/feed'
import { feedEntry } from '@/utils/answers/feed'
import { RequestError } from '@/utils/RequestError'
import { addPageSaveClick, saveAllCollectionDetail } from './editCollection'

jest.mock('@/core/client/client', () => ({ _get: jest.fn(), _post: jest.fn() }))

const { dispatch, getState } = rootStore

const post = (id: string, marks: Partial<FeedEntry> = {}) =>
  feedEntry({ id: `entry-${id}`, uniqueCode: `place-${id}`, type: 'Post', data: { id: `post-${id}` }, ...marks })
const product = (id: string, skuProductId: string) =>
  feedEntry({ id: `entry-${id}`, type: 'Product', data: { sku: { skuProductId } }, checked: true })

const sent = () => jest.mocked(_post).mock.calls.map(([body]) => body)

beforeEach(() => {
  dispatch(forgetAccount())
  jest.mocked(_get).mockRejectedValue(new RequestError('not asked here'))
  jest
    .mocked(_post)
    .mockReset()
    .mockResolvedValue({ id: 'new' } as never)
})

test('a save brings what is left and what was taken out', async () => {
  dispatch(setLocalItemData({ data: { id: 'summer', data: [post('a')] } }))
  dispatch(setLocalDeleteItemData([post('b', { isDeleted: true, deleteFrom: 'delete' })]))
  await dispatch(saveAllCollectionDetail())

  expect(sent()).toMatchObject([
    {
      apiUrl: '/kelpa/v2/feeds/collection/content',
      id: 'summer',
      data: [
        { type: 'Post', sourceId: 'post-a', isDeleted: false, uniqueCode: 'entry-a' },
        { type: 'Post', sourceId: 'post-b', isDeleted: true, uniqueCode: 'place-b' },
      ],
    },
  ])
})

test('a new collection gets its entries only once it exists', async () => {
  dispatch(setEditCollectionsParams({ name: 'Gifts' }))
  dispatch(setLocalItemData({ data: { id: '', data: [post('a')] } }))
  jest.mocked(_post).mockRejectedValueOnce(new RequestError('refused'))
  await dispatch(saveAllCollectionDetail({ type: 'create' }))
  expect(sent()).toHaveLength(1)

  await dispatch(saveAllCollectionDetail({ type: 'create' }))
  expect(sent().slice(1)).toMatchObject([{ name: 'Gifts' }, { id: 'new', data: [{ sourceId: 'post-a' }] }])
})

test('a product that stands twice in the shop is added once, and not again', () => {
  dispatch(setPostList({ data: [product('x', '7'), product('y', '7'), post('a')] }))
  dispatch(addPageSaveClick())
  dispatch(addPageSaveClick())

  const { data, page } = getState().collections.localItemData
  expect(data?.data.map(entry => entry.id)).toEqual(['entry-x'])
  expect(page?.total).toBe(1)
})
