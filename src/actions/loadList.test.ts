import { AxiosError } from 'axios'
import { rootStore } from '@/store/rootStore'
import { loadList, loadMore, type PagedList } from './loadList'

const { dispatch } = rootStore

interface Page {
  rows: string[]
  next?: string
}

/** A list, what it shows, and all that was asked for it: "b" for its start, "b after 2" for a further page. */
function openList() {
  const shown = {
    rows: ['kept'],
    next: '',
    busy: false,
    busyMore: false,
    failed: false,
    isDrawnBusy: false,
    asked: [] as string[],
  }
  const set = (change: Partial<typeof shown>) => () => Object.assign(shown, change)

  const list: PagedList<Page> = {
    name: `post/${expect.getState().currentTestName}`,
    store: ({ rows, next = '' }) => [
      set({ rows, next }),
      // React may draw in between
      () => queueMicrotask(() => set({ isDrawnBusy: shown.busy })()),
    ],
    busy: busy => set({ busy }),
    busyMore: busyMore => set({ busyMore }),
    failed: failed => set({ failed }),
    next: () => shown.next,
    join: (_, { rows, next }) => ({ rows: [...shown.rows, ...rows], next }),
  }

  let resolve: (page: Page) => void
  let reject: (error: Error) => void
  const ask = (query: string) => (place?: string) => {
    shown.asked.push(place ? `${query} after ${place}` : query)
    return new Promise<Page>((...ways) => {
      ;[resolve, reject] = ways
    })
  }
  const started = (load: Promise<unknown>) => {
    const [answer, fail] = [resolve, reject]
    const failWith = (code: string) => () => {
      fail(new AxiosError(code, code))
      return load
    }
    return {
      answer(rows: string, next?: string) {
        answer({ rows: rows.split(' '), next })
        return load
      },
      fail: failWith(AxiosError.ERR_NETWORK),
      cancel: failWith(AxiosError.ERR_CANCELED),
    }
  }
  return {
    shown,
    load: (query: string) => started(dispatch(loadList(list, ask(query)))),
    more: () => started(dispatch(loadMore(list))),
  }
}

type List = ReturnType<typeof openList>

test.each<[string, (list: List) => Promise<unknown>, Partial<List['shown']>]>([
  [
    'shows the answer to the newest load, in whatever order answers come',
    async ({ load }) => {
      const [old, newest] = [load('a'), load('b')]
      await newest.answer('b1')
      await old.answer('a1')
    },
    { rows: ['b1'], busy: false, isDrawnBusy: false },
  ],
  [
    'hears nothing of an older load that fails',
    async ({ load }) => {
      const old = load('a')
      load('b')
      await old.fail()
    },
    { rows: ['kept'], busy: true, failed: false },
  ],
  ['keeps its rows when a load fails', ({ load }) => load('a').fail(), { rows: ['kept'], busy: false, failed: true }],
  [
    'recovers with the next good answer',
    async ({ load }) => {
      await load('a').fail()
      await load('a').answer('a1')
    },
    { rows: ['a1'], failed: false },
  ],
  [
    'is as before when its newest load is cancelled',
    ({ load }) => load('a').cancel(),
    { rows: ['kept'], busy: false, failed: false },
  ],
  [
    'grows by one page at a time, up to the last one',
    async ({ load, more }) => {
      await load('a').answer('a1', '1')
      const second = more()
      more()
      await second.answer('a2', '2')
      await more().answer('a3')
      more()
    },
    { rows: ['a1', 'a2', 'a3'], busyMore: false, asked: ['a', 'a after 1', 'a after 2'] },
  ],
  [
    'asks for no further page while it loads from its start',
    async ({ load, more }) => {
      await load('a').answer('a1', '1')
      load('b')
      more()
    },
    { rows: ['a1'], busy: true, busyMore: false, asked: ['a', 'b'] },
  ],
  [
    'takes no page that belongs to the rows before',
    async ({ load, more }) => {
      await load('a').answer('a1', '1')
      const old = more()
      await load('b').answer('b1', '1')
      more()
      await old.answer('a2')
    },
    { rows: ['b1'], busyMore: true, asked: ['a', 'a after 1', 'b', 'b after 1'] },
  ],
  [
    'goes on with the question that its rows answer',
    async ({ load, more }) => {
      await load('a').answer('a1', '1')
      await load('b').fail()
      await more().answer('a2')
    },
    { rows: ['a1', 'a2'], asked: ['a', 'b', 'a after 1'] },
  ],
  [
    'goes on from the rows that the device kept, also when the first load fails',
    async ({ load, more, shown }) => {
      shown.next = '1'
      await load('a').fail()
      await more().answer('a2')
    },
    { rows: ['kept', 'a2'], asked: ['a', 'a after 1'] },
  ],
  [
    'keeps its rows when a further page fails, and can ask for it again',
    async ({ load, more }) => {
      await load('a').answer('a1', '1')
      await more().fail()
      await more().answer('a2')
    },
    { rows: ['a1', 'a2'], busyMore: false, failed: false, asked: ['a', 'a after 1', 'a after 1'] },
  ],
  [
    'keeps what was taken out of it while a further page loads',
    async ({ load, more, shown }) => {
      await load('a').answer('a1 a2', '2')
      const further = more()
      shown.rows = ['a2']
      await further.answer('a3')
    },
    { rows: ['a2', 'a3'] },
  ],
  [
    'stays empty when it was emptied while a further page loads',
    async ({ load, more, shown }) => {
      await load('a').answer('a1', '1')
      const further = more()
      Object.assign(shown, { rows: [], next: '' })
      await further.answer('a2')
    },
    { rows: [], busyMore: false },
  ],
])('a list %s', async (_, use, shown) => {
  const list = openList()
  await use(list)
  expect(list.shown).toMatchObject(shown)
})
