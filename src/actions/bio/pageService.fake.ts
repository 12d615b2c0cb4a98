/*
 * Plays the service for tests by keeping pages in memory and answering the mocked client's get,
 * post and delete. Each request gets a short name such as 'get /p1', is recorded, may be held by a
 * pattern, and is then answered from the stored pages. Tests steer it through the returned
 * functions and use `settled` to let the code under test catch up. The client must be mocked with
 * `jest.mock` before `pageService` is called, and the latest call takes over the mocks.
 */
import { AxiosError, type AxiosResponse } from 'axios'
import { _delete, _get, _post } from '@/core/client/client'
import type { BioTemplate, TemplateSaveRequest } from '@/types/template'
import { defaultLayout } from '@/utils/template/defaultLayouts'
import { makeVid } from '@/utils/template/nodeIds'

export const lostConnection = () => new AxiosError('Network Error', AxiosError.ERR_NETWORK)
export const canceled = () => new AxiosError('canceled', AxiosError.ERR_CANCELED)
export const refusal = (code: number, message?: string) =>
  new AxiosError('refused', undefined, undefined, undefined, { status: 400, data: { code, message } } as AxiosResponse)

export const storedPage = (id: string, name = id, status: BioTemplate['status'] = 'Draft') =>
  ({
    id,
    parentId: 'module7',
    cover: '',
    status,
    block: makeVid(defaultLayout('module7')),
    data: { name, socials: [], links: [{ title: 'Link', url: 'https://a.test' }] } as object,
  }) as BioTemplate

interface Request {
  /**
   * Method and the end of the address: 'get /p1' for one page, plain 'get' for the list, plain
   * 'post' for a save, whose id is in the body.
   */
  name: string
  body: TemplateSaveRequest
  /** Lets a held request go on, or fails it. */
  release: (error?: Error) => Promise<void>
}

/**
 * The service that keeps the pages, behind the mocked client. A test can hold requests: loads then bring late what was
 * true when they were sent, changes reach the service late.
 */
export function pageService(...stored: BioTemplate[]) {
  // A copy, so the pages that a test passed in don't change with the service.
  let pages = structuredClone(stored)
  const requests: Request[] = []
  const held: RegExp[] = []

  // '0' asks for the page in use: the published one, or the first in the list when there is none.
  const find = (id?: string) =>
    id === '0' ? (pages.find(({ status }) => status === 'Published') ?? pages[0]) : pages.find(page => page.id === id)

  const answerTo = (name: string, body: TemplateSaveRequest) => {
    const [method, id] = name.split(' /')
    if (method === 'get' && !id) return { data: pages }
    if (method === 'post') return { data: save(body) }
    const page = find(id)
    if (!page) throw refusal(5)
    if (method === 'delete') pages = pages.filter(other => other !== page)
    return { data: page }
  }

  // A save replaces the whole page; a request without an id creates one called 'new'.
  const save = ({ id, parentTemplateId: parentId, status, block, data }: TemplateSaveRequest) => {
    const page = { ...storedPage(id ?? 'new'), parentId, status, block, data }
    // At most one page is published after this: the others turn into drafts before the new one
    // joins them.
    if (status === 'Published') for (const other of pages) other.status = 'Draft'
    // The saved page moves to the front, where '0' finds it if nothing is published.
    pages = [page, ...pages.filter(other => other.id !== id)]
    return page
  }

  const respond =
    (method: string) =>
    async (
      { apiUrl, signal, ...body }: { apiUrl: string; signal?: AbortSignal },
      read?: (answer: unknown) => unknown,
    ) => {
      // The trim matters for addresses that end in 'templates': 'post ' becomes 'post', which
      // `answerTo` and `saves` compare with exactly.
      const name = `${method} ${apiUrl.replace(/.*templates/, '')}`.trim()
      // `release` is missing until the request is really held, so a test can call it only on one
      // that matched a pattern.
      const request = { name, body } as unknown as Request
      requests.push(request)
      // Loads are looked up on sending, so one for a missing page is refused at once, even if its
      // name is held. Changes are carried out after the hold.
      const early = method === 'get' && answerTo(name, request.body)
      if (held.some(pattern => pattern.test(name))) {
        await new Promise<void>((resolve, reject) => {
          // An abort ends a held request the way the client would; requests that aren't held
          // ignore the signal.
          signal?.addEventListener('abort', () => reject(canceled()))
          request.release = async error => {
            if (error) reject(error)
            else resolve()
            // Whoever awaits `release` goes on after the code that waited for the answer has had
            // its turn.
            await settled()
          }
        })
      }
      // Copies in both directions keep the app and the service from sharing objects: a change on
      // one side can't show on the other without a request.
      const answer = structuredClone(early || answerTo(name, structuredClone(request.body)))
      return read ? read(answer) : { data: { data: answer } }
    }
  jest.mocked(_get).mockImplementation(respond('get') as typeof _get)
  jest.mocked(_post).mockImplementation(respond('post') as typeof _post)
  jest.mocked(_delete).mockImplementation(respond('delete') as typeof _delete)

  return {
    requests,
    /** What was sent of each page, in order. */
    saves: () =>
      requests.filter(({ name }) => name === 'post').map(({ body }) => [body.id, body.status, body.data.name]),
    /** The names on the pages, as visitors would read them. */
    names: () => Object.fromEntries(pages.map(({ id, data }) => [id, data.name])),
    published: () => pages.filter(({ status }) => status === 'Published').map(({ id }) => id),
    hold: (pattern: RegExp) => void held.push(pattern),
    // Affects later requests only. Those already held still need their own `release`.
    letGo: () => void held.splice(0),
    /** Somebody changes a page on another device. */
    change: (id: string, change: (page: BioTemplate) => void) => change(find(id) as BioTemplate),
    // Skips the mocked client, so it doesn't appear in `requests`.
    remove: (id: string) => void answerTo(`delete /${id}`, {} as TemplateSaveRequest),
  }
}

/**
 * Each round lets the promise callbacks that are ready run, with those they lead to. Work that
 * waits for a longer timer is not covered.
 */
export const settled = async () => {
  for (let round = 0; round < 5; round++) await new Promise(resolve => setImmediate(resolve))
}
