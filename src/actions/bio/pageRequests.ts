import { _get, _post } from '@/core/client/client'
import { remove } from '@/core/client/remove'
import { segment } from '@/core/client/segment'
import type { Id } from '@/types/common'
import type { BioTemplate, TemplateSaveRequest } from '@/types/template'
import { pageOf } from '@/utils/answers/page'
import { template } from '@/utils/answers/template'
import { RequestError } from '@/utils/RequestError'
import { recordOf } from '@/utils/read'

const TEMPLATES = '/kelpa/v2/bio/templates'

const pageAnswer = recordOf<{ data: BioTemplate }>({ data: template })
const pageList = pageOf(template)

/** How many changes of pages the service has taken from here, and how often another page was to be the one in use. */
let changes = 0

/** Asks again when a page was changed from here in the meantime: the answer may tell what was before. */
async function newest<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
  const before = changes
  const answer = await ask()
  return before === changes ? answer : newest(ask)
}

export const loadPages = () =>
  newest(() =>
    _get({ apiUrl: TEMPLATES, data: { page: 1, count: 100, type: 'TemplateTypePersonal' }, bio: true }, pageList),
  )

/** The page whose publication is on its way, if there is one. */
let next: { id: Id | 0 } = { id: 0 }

function setNext(page: typeof next) {
  next = page
  changes++
}

export const pageToBePublished = () => next.id

/** Loads one of the creator's pages; 0 stands for the one in use, or about to be. */
export const loadPage = (id: Id | 0, signal?: AbortSignal) =>
  newest(async () => {
    const request = { apiUrl: `${TEMPLATES}/${segment(id || next.id)}`, data: { withMock: true }, bio: true, signal }
    const { data } = await _get(request, pageAnswer)
    if (!data.id) throw new RequestError('The service answered without a page')
    return data
  })

/** Creates, saves or publishes a page. Gives it as it is stored, which the service tells for sure only of a new one. */
export async function postPage(request: TemplateSaveRequest, signal?: AbortSignal): Promise<BioTemplate | undefined> {
  const { data } = await _post({ ...request, apiUrl: TEMPLATES, bio: true, withMock: true, signal }, pageAnswer)
  changes++
  return data.id ? data : undefined
}

export async function deletePage(id: Id) {
  await remove({ apiUrl: `${TEMPLATES}/${segment(id)}`, bio: true })
  changes++
}

/** How long a publication waits for the saves before it. Those that hang are broken off, and sent again later. */
const PATIENCE = 8000

/** What runs last for each page. */
const saves = new Map<Id, Promise<unknown>>()
let saving = new AbortController()
let publication: Promise<unknown> = Promise.resolve()

const ended = (work: Promise<unknown>) =>
  work.then(
    () => undefined,
    () => undefined,
  )

/** The saves of one page run one after another; those of other pages don't wait for them. */
export function inTurn<Result>(id: Id, save: (signal: AbortSignal) => Promise<Result>) {
  const turn = Promise.all([saves.get(id), publication]).then(() => save(saving.signal))
  saves.set(id, ended(turn))
  return turn
}

/** A publication makes drafts of all other pages: a save beside it might publish one of them again. */
export async function alone<Result>(id: Id, publish: () => Promise<Result>) {
  const timer = setTimeout(() => saving.abort(), PATIENCE)
  const turn = Promise.all([publication, ...saves.values()]).then(() => {
    clearTimeout(timer)
    saving = new AbortController()
    return publish()
  })
  publication = ended(turn)
  const page = { id }
  setNext(page)
  try {
    return await turn
  } finally {
    if (next === page) setNext({ id: 0 })
  }
}
