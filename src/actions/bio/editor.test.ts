import { _delete, _get, _post } from '@/core/client/client'
import { cleanMyTemplateDetail, setMyTemplateData, setMyTemplateDetail } from '@/store/editor'
import { OFFLINEDESC } from '@/store/editorPosition'
import { rootStore } from '@/store/rootStore'
import type { BioTemplate, TemplateSaveRequest } from '@/types/template'
import { getInfoData } from '@/utils/template/blockAccessors'
import { defaultLayout } from '@/utils/template/defaultLayouts'
import { withWorkingTree } from '@/utils/template/savedTemplate'
import {
  deleteTemplate,
  editPage,
  getMyTemplateData,
  getMyTemplateDetail,
  manulSaveTemplate,
  publishTemplate,
  saveTemplate,
  sendUnsavedEdit,
} from './editor'

jest.mock('@/core/client/client')

const editor = () => rootStore.getState().editor
const toast = () => rootStore.getState().mention.mentionText

const storedPage = (id: string, name: string, status: BioTemplate['status'] = 'Draft', updatedTime = '2020-01-01') =>
  ({
    id,
    parentId: 'module7',
    cover: '',
    status,
    metadata: { updatedTime },
    block: defaultLayout('module7'),
    data: { name, socials: [], links: [{ title: 'Link', url: 'https://a.test' }] } as object,
  }) as BioTemplate

const open = (page: BioTemplate) => rootStore.dispatch(setMyTemplateDetail({ data: withWorkingTree(page) }))

/** Names the open page anew, as its sheet does. */
const edit = (name: string) =>
  rootStore.dispatch(
    editPage((tree, style) => Object.assign(getInfoData(style, tree).title?.props ?? {}, { title: name })),
  )

const openName = () => getInfoData('module7', editor().myTemplateDetail.data?.templateOptions).title?.props.title

type Answer = Awaited<ReturnType<typeof _get>>
const answer = (data: unknown) => ({ data: { data } }) as Answer
const refusal = (code: number, message?: string) => ({
  isAxiosError: true,
  response: { status: 400, data: { code, message } },
})
const canceled = { isAxiosError: true, code: 'ERR_CANCELED' }

/** Requests that wait until the test answers them; `sent` holds what they carry. */
function held(method: typeof _post | typeof _get) {
  const sent: Record<string, unknown>[] = []
  const requests: { resolve: (value: Answer) => void; reject: (reason: unknown) => void }[] = []
  jest.mocked(method as typeof _post).mockImplementation(
    options =>
      new Promise((resolve, reject) => {
        sent.push(options)
        requests.push({ resolve: resolve as (value: Answer) => void, reject })
      }),
  )
  const settle = async (action: () => void) => {
    action()
    await new Promise(resolve => setImmediate(resolve))
  }
  return {
    sent: sent as unknown as TemplateSaveRequest[],
    answer: (index: number, data: unknown) => settle(() => requests[index]?.resolve(answer(data))),
    fail: (index: number, error: unknown) => settle(() => requests[index]?.reject(error)),
  }
}

beforeEach(() => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] })
  jest.mocked(_get).mockResolvedValue(answer({ data: [] }))
})
afterEach(() => {
  jest.runAllTimers()
  rootStore.dispatch(cleanMyTemplateDetail())
})

describe('the list of pages', () => {
  test.each([
    ['nothing', [], 'ALL', false],
    ['a published page', [{ status: 'Draft' }, { status: 'Published' }], 'MY', true],
  ])('that holds %s', async (_, data, position, isPublished) => {
    jest.mocked(_get).mockResolvedValue(answer({ data }))
    await rootStore.dispatch(getMyTemplateData())
    expect(rootStore.getState().editorPosition.templateListPosition).toBe(position)
    expect(editor()).toMatchObject({ havePublishTemplate: isPublished, myTemplateDataError: false })
  })

  test('stays as it was when it cannot be loaded', async () => {
    rootStore.dispatch(setMyTemplateData({ data: [storedPage('1', 'Ana')] }))
    jest.mocked(_get).mockRejectedValueOnce(canceled).mockRejectedValueOnce(new Error('offline'))
    await rootStore.dispatch(getMyTemplateData())
    expect(editor().myTemplateDataError).toBe(false)
    await rootStore.dispatch(getMyTemplateData())
    expect(editor()).toMatchObject({ myTemplateDataError: true, fetchingMyTemplateOptions: false })
    expect(editor().myTemplateData.data).toHaveLength(1)
  })
})

describe('opening a page', () => {
  test('only the answer to the latest request counts', async () => {
    const requests = held(_get)
    void rootStore.dispatch(getMyTemplateDetail({ id: '1' }))
    void rootStore.dispatch(getMyTemplateDetail({ id: '2' }))

    await requests.answer(1, { data: storedPage('2', 'Second') })
    expect(editor().fetchingMyTemplateDetail).toBe(true)
    await requests.answer(0, { data: storedPage('1', 'First') })

    expect(openName()).toBe('Second')
    expect(editor().fetchingMyTemplateDetail).toBe(false)
  })

  test('an answer from before an edit does not undo it', async () => {
    open(storedPage('1', 'Old'))
    const requests = held(_get)
    void rootStore.dispatch(getMyTemplateDetail({ id: '1' }))
    jest.mocked(_post).mockResolvedValue(answer({}))
    await edit('New')

    await requests.answer(0, { data: storedPage('1', 'Old') })

    expect(openName()).toBe('New')
  })

  test('an edit that could not be saved is there again, and is sent', async () => {
    open(storedPage('1', 'Old'))
    jest.mocked(_post).mockRejectedValue(new Error('offline'))
    await edit('New')
    open(storedPage('2', 'Other'))

    const requests = held(_post)
    jest.mocked(_get).mockResolvedValue(answer({ data: storedPage('1', 'Old', 'Published') }))
    await rootStore.dispatch(getMyTemplateDetail({ id: '1' }))

    expect(openName()).toBe('New')
    expect(requests.sent.map(({ id, status, data }) => [id, status, data.name])).toEqual([['1', 'Published', 'New']])
    await requests.answer(0, {})
  })

  test('an edit that could not be saved gives way to a later one from elsewhere', async () => {
    open(storedPage('1', 'Old'))
    jest.mocked(_post).mockRejectedValueOnce(new Error('offline'))
    await edit('New')

    jest.mocked(_get).mockResolvedValue(answer({ data: storedPage('1', 'Later', 'Draft', '2099-01-01') }))
    await rootStore.dispatch(getMyTemplateDetail({ id: '1' }))

    expect(openName()).toBe('Later')
    expect(editor().unsavedTrees).toEqual({})
  })

  test('an edit that could not be saved is sent when the connection is back, also by a clock that is slow', async () => {
    const page = storedPage('1', 'Old', 'Draft', new Date(Date.now() + 60_000).toISOString())
    jest.mocked(_get).mockResolvedValue(answer({ data: page }))
    await rootStore.dispatch(getMyTemplateDetail({ id: '1' }))
    jest.mocked(_post).mockRejectedValueOnce(new Error('offline'))
    await edit('New')

    const requests = held(_post)
    const reconnect = async () => {
      rootStore.dispatch(sendUnsavedEdit())
      await new Promise(setImmediate)
    }
    await reconnect()
    await requests.answer(0, {})
    await reconnect()
    expect(requests.sent.map(({ data }) => data.name)).toEqual(['New'])
  })
})

describe('saving', () => {
  test('sends the whole page and keeps its links on the device', async () => {
    open(storedPage('1', 'Ana'))
    const requests = held(_post)
    void rootStore.dispatch(manulSaveTemplate())
    await requests.answer(0, {})

    expect(requests.sent).toMatchObject([
      { id: '1', status: 'Draft', data: { name: 'Ana', links: [{ title: 'Link' }] } },
    ])
    expect(editor().unsavedTrees).toEqual({})
    expect(JSON.stringify(editor().myTemplateDetail.data?.templateOptions)).toContain('https://a.test')
  })

  test.each([
    ['tells that it failed', new Error('offline'), OFFLINEDESC.SAVEERROR],
    ['is silent when a newer save took its place', canceled, ''],
  ])('%s, and the edit stays', async (_, error, text) => {
    open(storedPage('1', 'Old'))
    jest.mocked(_post).mockRejectedValue(error)
    await edit('New')
    expect(toast()).toBe(text)
    expect(openName()).toBe('New')
  })

  test('an older save does not lower the flag of a newer one', async () => {
    open(storedPage('1', 'Ana'))
    const requests = held(_post)
    void edit('First')
    void edit('Second')
    await requests.fail(0, canceled)
    expect(editor().fetchingSaveMyTemplateDetail).toBe(true)
    await requests.answer(1, {})
    expect(editor().fetchingSaveMyTemplateDetail).toBe(false)
  })

  test('a save of another page waits for the one under way', async () => {
    open(storedPage('1', 'Ana'))
    const requests = held(_post)
    void edit('First page')
    open(storedPage('2', 'Ana'))
    void edit('Second page')
    expect(requests.sent).toHaveLength(1)
    await requests.answer(0, {})
    expect(requests.sent.map(({ id, data }) => [id, data.name])).toEqual([
      ['1', 'First page'],
      ['2', 'Second page'],
    ])
    await requests.answer(1, {})
  })
})

describe('publishing', () => {
  test('an edit made meanwhile is sent afterwards, as published', async () => {
    open(storedPage('1', 'Old'))
    const requests = held(_post)
    void rootStore.dispatch(publishTemplate())
    void edit('New')
    expect(requests.sent).toHaveLength(1)

    await requests.answer(0, { data: storedPage('1', 'Old', 'Published') })
    await requests.answer(1, {})

    expect(requests.sent.map(({ status, data }) => [status, data.name])).toEqual([
      ['Published', 'Old'],
      ['Published', 'New'],
    ])
    expect(openName()).toBe('New')
    expect(editor()).toMatchObject({ showShare: true, fetchingSaveMyTemplateDetail: false, unsavedTrees: {} })
    expect(editor().myTemplateDetail.data?.status).toBe('Published')
  })

  test('does not bring the page back when another one was opened', async () => {
    open(storedPage('1', 'Published'))
    const requests = held(_post)
    void rootStore.dispatch(publishTemplate())
    open(storedPage('2', 'Other'))
    await requests.answer(0, { data: storedPage('1', 'Published', 'Published') })
    expect(openName()).toBe('Other')
  })
})

describe('creating', () => {
  const navigation = { navigate: jest.fn() }
  const create = () => rootStore.dispatch(saveTemplate({ moduleName: 'Module6', index: 2, navigation }))

  test('opens the new page, and an edit of the old one still reaches its page', async () => {
    open(storedPage('1', 'Old'))
    const requests = held(_post)
    void create()
    void edit('Edited')
    await requests.answer(0, { data: storedPage('2', 'New page') })
    await requests.answer(1, {})

    expect(requests.sent.map(({ id, parentTemplateId, data }) => [id, parentTemplateId, data.name])).toEqual([
      [null, 'module6', ''],
      ['1', 'module7', 'Edited'],
    ])
    expect(openName()).toBe('New page')
    expect(navigation.navigate).toHaveBeenCalledWith('BioEdit', { from: 'create' })
  })

  test.each([
    ['names the limit', refusal(3), 'Maximum 12 templates allowed'],
    ['is silent about other failures', new Error('offline'), ''],
  ])('%s', async (_, error, text) => {
    jest.mocked(_post).mockRejectedValue(error)
    await create()
    expect(toast()).toBe(text)
    expect(editor().fetchingCreateMyTemplateDetail).toBe(false)
    expect(rootStore.getState().loading.loadingVisible).toBe(false)
  })

  test('does nothing while a save runs', async () => {
    open(storedPage('1', 'Ana'))
    const requests = held(_post)
    void rootStore.dispatch(manulSaveTemplate())
    await create()
    expect(requests.sent).toHaveLength(1)
    await requests.answer(0, {})
  })
})

test.each([
  ['removes the page from the list', undefined, ['2'], 'Template deleted.'],
  ['shows why the service refuses', refusal(9, 'Not now'), ['1', '2'], 'Not now'],
  ['tells that there is no connection', new Error('offline'), ['1', '2'], OFFLINEDESC.OFFINTERENT],
])('deleting %s', async (_, error, left, text) => {
  rootStore.dispatch(setMyTemplateData({ data: [storedPage('1', 'One'), storedPage('2', 'Two')] }))
  if (error) jest.mocked(_delete).mockRejectedValue(error)
  else jest.mocked(_delete).mockResolvedValue(answer({}))
  await rootStore.dispatch(deleteTemplate('1'))
  expect(editor().myTemplateData.data?.map(page => page.id)).toEqual(left)
  expect(toast()).toBe(text)
})

test('the page in use takes the place of an open one that was deleted', async () => {
  rootStore.dispatch(setMyTemplateData({ data: [storedPage('1', 'One'), storedPage('2', 'Two')] }))
  open(storedPage('1', 'One'))
  jest.mocked(_delete).mockResolvedValue(answer({}))
  const requests = held(_get)
  await rootStore.dispatch(deleteTemplate('1'))
  await requests.answer(0, { data: storedPage('2', 'Two') })
  expect(openName()).toBe('Two')
})
