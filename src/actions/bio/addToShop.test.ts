import { AxiosError, type AxiosResponse } from 'axios'
import { _get } from '@/core/client/client'
import { clearPostList } from '@/store/post'
import { rootStore } from '@/store/rootStore'
import type { FeedEntry } from '@/types/feed'
import { feedEntry } from '@/utils/answers/feed'
import { addToShop } from './addToShop'
import { lostConnection } from './pageService.fake'
import { getPostList } from './post'

jest.mock('@/core/client/client', () => ({ _get: jest.fn() }))

const { dispatch } = rootStore
const entryFrom = {
  post: (source: string, id: string) => feedEntry({ id, type: 'Post', data: { id, sourcesId: source } }),
  product: (source: string, id: string) => feedEntry({ id, type: 'Product', data: { sku: { skuProductId: source } } }),
}

const lost = lostConnection()
const gatewayTimeout = new AxiosError('', undefined, undefined, undefined, { status: 504 } as AxiosResponse)

beforeEach(() => jest.useFakeTimers())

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

/** Answers with as much of the shop as it is asked for, after what is pinned. */
function serve(shop: FeedEntry[]) {
  const pinned = { ...entryFrom.product('dress', 'pinned'), isTop: true }
  const answer = ({ data: { count } }: { data: { count: number } }) => ({ data: [pinned, ...shop].slice(0, count) })
  jest.mocked(_get).mockImplementation((async (asked: never) => answer(asked)) as never)
}

test('what was not answered is added once, also when the shop was loaded with it meanwhile', async () => {
  const shop = [entryFrom.product('dress', 'old')]
  serve(shop)
  await dispatch(getPostList())
  const send = jest.fn(async () => {
    shop.unshift(entryFrom.product('dress', 'new'))
    jest.mocked(_get).mockRejectedValueOnce(lost)
    throw lost
  })
  await expect(dispatch(addToShop(['dress'], send))).rejects.toBe(lost)
  await dispatch(getPostList()) // another product was added
  await dispatch(addToShop(['dress'], send))
  expect(send).toHaveBeenCalledTimes(1)
})

test('products that never arrived are sent again, also when one of them was added by itself meanwhile', async () => {
  const shop = [...Array(12).fill('shoe'), 'belt'].map((source, place) => entryFrom.product(source, `old ${place}`))
  serve(shop)
  await dispatch(getPostList())
  const send = jest.fn(async () => ['done'])
  send.mockRejectedValueOnce(lost)
  await expect(dispatch(addToShop(['skirt', 'belt'], send))).rejects.toBe(lost)
  shop.unshift(entryFrom.product('skirt', 'alone'))
  await dispatch(addToShop(['skirt', 'belt'], send))
  expect(send).toHaveBeenCalledTimes(2)
})

test('a shop that does not come holds up what is added for three seconds at most', async () => {
  dispatch(clearPostList())
  jest.mocked(_get).mockReturnValue(new Promise(() => {}))
  const send = jest.fn(async () => ['hat'])
  void dispatch(addToShop(['hat'], send))
  await jest.advanceTimersByTimeAsync(3000)
  expect(send).toHaveBeenCalledTimes(1)
})
