import { _get } from '@/core/client/client'
import { setPostList } from '@/store/post'
import { rootStore } from '@/store/rootStore'
import { feedEntry } from '@/utils/answers/feed'
import { addToShop } from './addToShop'
import { lostConnection } from './pageService.fake'

jest.mock('@/core/client/client', () => ({ _get: jest.fn() }))

const { dispatch } = rootStore
const entryFrom = {
  post: (source: string, id: string) => feedEntry({ id, type: 'Post', data: { id, sourcesId: source } }),
  product: (source: string, id: string) => feedEntry({ id, type: 'Product', data: { sku: { skuProductId: source } } }),
}

test.each([
  ['post', 'arrived', { arrives: true, listsLost: 0 }, [true]],
  ['product', 'arrived', { arrives: true, listsLost: 0 }, [true]],
  ['post', 'arrived before the line went dead', { arrives: true, listsLost: 1 }, [false, true]],
  ['product', 'never arrived', { arrives: false, listsLost: 0 }, [false, true]],
] as const)('a %s that %s, but was not answered, is added once', async (kind, fate, { arrives, listsLost }, done) => {
  const source = `${kind} that ${fate}`
  const shop = [entryFrom[kind](source, 'old')]
  const add = () => shop.unshift(entryFrom[kind](source, 'new'))
  dispatch(setPostList({ data: [...shop] }))
  jest.mocked(_get).mockImplementation(async () => ({ data: [...shop], pagination: {} }) as never)
  for (let lost = 0; lost < listsLost; lost++) jest.mocked(_get).mockRejectedValueOnce(lostConnection())

  const send = jest.fn(async () => [`${add()}`])
  send.mockImplementationOnce(async () => {
    if (arrives) add()
    throw lostConnection()
  })
  for (const isDone of done) {
    const [{ status }] = await Promise.allSettled([dispatch(addToShop([source], send))])
    expect(status).toBe(isDone ? 'fulfilled' : 'rejected')
  }
  expect(shop).toHaveLength(2)

  await dispatch(addToShop([source], send)) // later, on purpose
  expect(shop).toHaveLength(3)
})
