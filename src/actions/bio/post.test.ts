/*
 * Checks that pinning and deleting show in the shop before the service answers, are taken back
 * when it refuses, and hold against lists that arrive late. Each test starts with the rows a, b
 * and c and with b being worked on. The client is a set of bare mocks, so a test decides what each
 * request gets and when.
 */
import { _delete, _get, _post } from '@/core/client/client'
import { OFFLINEDESC } from '@/core/messages/OFFLINEDESC'
import { setCurrentEditPost, setPostList } from '@/store/post'
import { forgetAccount } from '@/store/rootReducer'
import { rootStore } from '@/store/rootStore'
import { feedEntry } from '@/utils/answers/feed'
import { RequestError } from '@/utils/RequestError'
import { refusal } from './pageService.fake'
import { deletePostFromMasnory, getPostList, pinProductOrPostToTop } from './post'

jest.useFakeTimers()
jest.mock('@/core/client/client', () => ({ _get: jest.fn(), _post: jest.fn(), _delete: jest.fn() }))

const { dispatch, getState } = rootStore

const post = (id: string) => feedEntry({ id, type: 'Post' })
const shown = () => getState().post.postList.data?.map(({ id, isTop }) => (isTop ? `${id} pinned` : id))

/** The next request waits until its answer is given. */
function hold(request: typeof _get | typeof _delete) {
  // The promise runs its function at once, so the empty placeholder is replaced before answer is
  // returned.
  let answer = (_: object) => {}
  const held = new Promise<never>(resolve => {
    answer = resolve as typeof answer
  })
  jest.mocked(request as typeof _get).mockReturnValueOnce(held)
  return answer
}

beforeEach(() => {
  dispatch(forgetAccount())
  // Reloads that a test does not prepare fail, which leaves the rows as they are.
  jest.mocked(_get).mockRejectedValue(new RequestError('not asked here'))
  dispatch(setPostList({ data: ['a', 'b', 'c'].map(post) }))
  dispatch(setCurrentEditPost({ item: post('b'), index: 1 }))
})

test('a deletion holds on lists that were asked for before it was done', async () => {
  // The mocks are used up in order: the first list request waits for answerFirst, the second for
  // answerSecond.
  const [endDeletion, answerFirst, answerSecond] = [hold(_delete), hold(_get), hold(_get)]
  // Both answers still contain b, as lists put together before the deletion would.
  const page = { data: ['new', 'a', 'b', 'c'].map(post), pagination: {} }

  const deletion = dispatch(deletePostFromMasnory())
  const first = dispatch(getPostList())
  answerFirst(page)
  await first
  expect(shown()).toEqual(['new', 'a', 'c'])

  const second = dispatch(getPostList())
  // The deletion ends while the second list is on its way, so b has to be kept out even after the
  // request that removed it is over.
  endDeletion({})
  await deletion
  answerSecond(page)
  await second
  expect(shown()).toEqual(['new', 'a', 'c'])
  expect(getState().post.currentEditPost).toEqual({})
})

test.each([
  ['deletion', _delete, ['a', 'c'], () => dispatch(deletePostFromMasnory())],
  ['pin', _post, ['b pinned', 'a', 'c'], () => dispatch(pinProductOrPostToTop({ isTop: true }))],
])(
  'a %s shows at once, and is taken back with a word when the service refuses it',
  async (_name, request, expected, change) => {
    // The rows are read inside the request, after the change and before the refusal, which shows
    // that the change did not wait for the service.
    let meanwhile: unknown
    jest.mocked(request as typeof _post).mockImplementationOnce(async () => {
      meanwhile = shown()
      throw new RequestError('refused')
    })
    await change()
    expect(meanwhile).toEqual(expected)
    expect(shown()).toEqual(['a', 'b', 'c'])
    expect(getState().mention).toMatchObject({ mentionVisible: true, mentionText: OFFLINEDESC.SAVEERROR })
  },
)

test('an entry that was deleted on another device goes, whatever was to be done with it', async () => {
  // Unlike a plain refusal, this one must not bring the entry back.
  jest.mocked(_delete).mockRejectedValueOnce(refusal(5))
  await dispatch(deletePostFromMasnory())
  expect(shown()).toEqual(['a', 'c'])

  dispatch(setCurrentEditPost({ item: post('c'), index: 1 }))
  jest.mocked(_post).mockRejectedValueOnce(refusal(5))
  // This answers the reload that follows the undo. The thunk does not wait for that reload, so the
  // timers and promises are run before the rows are compared.
  jest.mocked(_get).mockResolvedValueOnce({ data: [post('a')] } as never)
  await dispatch(pinProductOrPostToTop({ isTop: true }))
  await jest.runAllTimersAsync()
  expect(shown()).toEqual(['a'])
})
