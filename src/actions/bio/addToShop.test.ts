import { AxiosError, type AxiosResponse } from 'axios'
import { _get } from '@/core/client/client'
import { clearPostList } from '@/store/post'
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

const lost = lostConnection()
const gatewayTimeout = new AxiosError('', undefined, undefined, undefined, { status: 504 } as AxiosResponse)

test.each([
  ['post', 'arrived', { arrives: true, listsLost: 0, failure: lost }, [true]],
  ['product', 'arrived', { arrives: true, listsLost: 0, failure: lost }, [true]],
  ['post', 'arrived before the line went dead', { arrives: true, listsLost: 1, failure: lost }, [false, true]],
  ['post', 'arrived behind a gateway', { arrives: true, listsLost: 0, failure: gatewayTimeout }, [false, true]],
  ['product', 'never arrived', { arrives: false, listsLost: 0, failure: lost }, [false, true]],
] as const)('a %s that %s, but was not answered, is added once', async (kind, fate, sent, done) => {
  const { arrives, listsLost, failure } = sent
  const source = `${kind} that ${fate}`
  const shop = [entryFrom[kind](source, 'old')]
  const add = () => shop.unshift(entryFrom[kind](source, 'new'))
  dispatch(clearPostList()) // nobody has opened the shop yet
  jest.mocked(_get).mockImplementation(async () => ({ data: [...shop], pagination: {} }) as never)

  const send = jest.fn(async () => [`${add()}`])
  send.mockImplementationOnce(async () => {
    if (arrives) add()
    for (let list = 0; list < listsLost; list++) jest.mocked(_get).mockRejectedValueOnce(lost)
    throw failure
  })
  for (const isDone of done) {
    const [{ status }] = await Promise.allSettled([dispatch(addToShop([source], send))])
    expect(status).toBe(isDone ? 'fulfilled' : 'rejected')
  }
  expect(shop).toHaveLength(2)

  await dispatch(addToShop([source], send)) // later, on purpose
  expect(shop).toHaveLength(3)
})
