import { _delete, _get, _post } from '@/core/client/client'
import { setCurrentEditPost, setPostList } from '@/store/post'
import { forgetAccount } from '@/store/rootReducer'
import { rootStore } from '@/store/rootStore'
import { feedEntry } from '@/utils/answers/feed'
import { RequestError } from '@/utils/RequestError'
import { deletePostFromMasnory, pinProductOrPostToTop } from './post'

jest.useFakeTimers()
jest.mock('@/core/client/client', () => ({ _get: jest.fn(), _post: jest.fn(), _delete: jest.fn() }))

const { dispatch, getState } = rootStore

const post = (id: string) => feedEntry({ id, type: 'Post' })
const shown = () => getState().post.postList.data?.map(({ id, isTop }) => (isTop ? `${id} pinned` : id))

beforeEach(() => {
  dispatch(forgetAccount())
  jest.mocked(_get).mockRejectedValue(new RequestError('not asked here'))
  dispatch(setPostList({ data: ['a', 'b', 'c'].map(post) }))
  dispatch(setCurrentEditPost({ item: post('b'), index: 1 }))
})

test('a deletion takes that entry alone, whatever was loaded meanwhile', async () => {
  jest.mocked(_delete).mockImplementationOnce(async () => {
    dispatch(setPostList({ data: ['new', 'a', 'b', 'c'].map(post) }))
    return undefined as never
  })
  await dispatch(deletePostFromMasnory())
  expect(shown()).toEqual(['new', 'a', 'c'])
  expect(getState().post.currentEditPost).toEqual({})
})

test.each([
  ['deletion', _delete, ['a', 'c'], () => dispatch(deletePostFromMasnory())],
  ['pin', _post, ['b pinned', 'a', 'c'], () => dispatch(pinProductOrPostToTop({ isTop: true }))],
])('a %s shows at once, and is taken back when the service refuses it', async (_name, request, expected, change) => {
  let meanwhile: unknown
  jest.mocked(request as typeof _post).mockImplementationOnce(async () => {
    meanwhile = shown()
    throw new RequestError('refused')
  })
  await change()
  expect(meanwhile).toEqual(expected)
  expect(shown()).toEqual(['a', 'b', 'c'])
})
