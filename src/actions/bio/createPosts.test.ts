import { _get, _post } from '@/core/client/client'
import { setPostList } from '@/store/post'
import { rootStore } from '@/store/rootStore'
import type { NewPost } from '@/types/feed'
import { feedEntry } from '@/utils/answers/feed'
import { createPosts } from './createPosts'
import { lostConnection } from './pageService.fake'

jest.mock('@/core/client/client', () => ({ _get: jest.fn(), _post: jest.fn() }))

const { dispatch } = rootStore
const entry = (id: string, sourcesId: string) => feedEntry({ id, type: 'Post', data: { id, sourcesId } })

test.each([
  ['arrived', { arrives: true, listsLost: 0 }, [true]],
  ['arrived before the line went dead', { arrives: true, listsLost: 1 }, [false, true]],
  ['never arrived', { arrives: false, listsLost: 0 }, [false, true]],
])('a post that %s, but was not answered, is made once', async (name, { arrives, listsLost }, done) => {
  const shop = [entry('old', name)]
  const add = () => shop.unshift(entry('new', name))
  dispatch(setPostList({ data: [...shop] }))
  jest.mocked(_post).mockImplementationOnce(async () => {
    if (arrives) add()
    throw lostConnection()
  })
  jest.mocked(_post).mockImplementationOnce(async () => {
    add()
    return { data: [{ id: 'new' }] } as never
  })
  jest.mocked(_get).mockImplementation(async () => ({ data: [...shop], pagination: {} }) as never)
  for (let lost = 0; lost < listsLost; lost++) jest.mocked(_get).mockRejectedValueOnce(lostConnection())

  const post = { sourcesId: name } as NewPost
  for (const isDone of done) {
    const [{ status }] = await Promise.allSettled([dispatch(createPosts([post]))])
    expect(status).toBe(isDone ? 'fulfilled' : 'rejected')
  }
  expect(shop).toHaveLength(2)
  jest.mocked(_post).mockReset()
})
