/*
 * Runs the page thunks against the real store, with the client mocked and a fake page service
 * answering in its place. The tests compare what the store holds, what was sent and what the
 * creator is told. Several of them hold a request, let the thunk get as far as sending it, and
 * release the answer later, so the order of events is fixed by the test. The store is shared by
 * all tests, so what one leaves behind has to be cleared before the next.
 */
import { _get, _post } from '@/core/client/client'
import { OFFLINEDESC } from '@/core/messages/OFFLINEDESC'
import { fromAnywhere } from '@/core/moveOn'
import { cleanMyTemplateData, cleanMyTemplateDetail, editedPage, publishedPage, setEditorPage } from '@/store/editor'
import { rootStore } from '@/store/rootStore'
import { manulSaveTemplate, openEditor } from './editor'
import { canceled, lostConnection, pageService, refusal, settled, storedPage } from './pageService.fake'
import { deleteTemplate, getMyTemplateData, getMyTemplateDetail, saveTemplate } from './pages'

jest.mock('@/core/client/client')

const { dispatch, getState } = rootStore
const editor = () => getState().editor
const toast = () => getState().mention.mentionText
const listed = () => editor().myTemplateData.data?.map(page => page.id)

// Timeouts stand still until something runs them. The three left real still fire, so code that
// waits for them does not hang.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] }))
afterEach(() => {
  // Timers that are left run before the clearing, because what they dispatch would otherwise land
  // in the next test's store.
  jest.runAllTimers()
  dispatch(setEditorPage(undefined))
  dispatch(cleanMyTemplateData())
  dispatch(cleanMyTemplateDetail())
})

describe('the list of pages', () => {
  test.each([
    ['nothing', [], 'ALL', undefined],
    ['a published page', [storedPage('1'), storedPage('2', 'Two', 'Published')], 'MY', '2'],
  ])('that holds %s', async (_, pages, position, published) => {
    pageService(...pages)
    await dispatch(getMyTemplateData())
    // An empty list moves the position to 'ALL', and one with pages to 'MY'.
    expect(getState().editorPosition.templateListPosition).toBe(position)
    expect(publishedPage(getState())?.id).toBe(published)
    expect(editor().myTemplateDataError).toBe(false)
  })

  test('stays as it was when it cannot be loaded', async () => {
    pageService(storedPage('1'))
    await dispatch(getMyTemplateData())
    // Two failures are queued in this order: the canceled request must leave the error flag false,
    // the lost connection must set it. Neither may touch the list that was loaded before.
    jest.mocked(_get).mockRejectedValueOnce(canceled()).mockRejectedValueOnce(lostConnection())
    await dispatch(getMyTemplateData())
    expect(editor().myTemplateDataError).toBe(false)
    await dispatch(getMyTemplateData())
    expect(editor()).toMatchObject({ myTemplateDataError: true, fetchingMyTemplateOptions: false })
    expect(listed()).toEqual(['1'])
  })
})

describe('creating', () => {
  const navigation = { navigate: jest.fn() }
  const create = () =>
    dispatch(saveTemplate({ moduleName: 'Module6', index: 2, moveOn: fromAnywhere(navigation as never) }))

  test('opens the editor on the new page', async () => {
    const service = pageService(storedPage('1'))
    await create()
    // A null id asks for a new page, and the parent is the module name in lower case.
    expect(service.requests[0]?.body).toMatchObject({ id: null, parentTemplateId: 'module6', status: 'Draft' })
    expect(editor()).toMatchObject({
      editorPage: { id: 'new', state: 'open' },
      myTemplateDetail: { data: { id: 'new' } },
    })
    expect(navigation.navigate).toHaveBeenCalledWith('BioEdit', { from: 'create' })
  })

  test('leaves whoever has gone on to another page alone', async () => {
    pageService(storedPage('1'))
    await dispatch(openEditor({ id: '1' }))
    // This moveOn never runs its callback, as for a creator who has left. The thunk sets the open
    // page only inside that callback, so page 1 stays in the editor.
    await dispatch(saveTemplate({ moduleName: 'Module6', index: 2, moveOn: () => {} }))
    expect(editedPage(getState())?.id).toBe('1')
  })

  test.each([
    ['finds the new page at once', 0, false],
    ['finds the new page at the next try, once there is a connection,', 1, false],
    ['makes another one for whoever has seen the new page in her list', 1, true],
  ])('%s when only the answer was lost', async (_, looksLost, isSeen) => {
    const service = pageService(storedPage('1'))
    await dispatch(getMyTemplateData())
    // The list is loaded already, so this failure falls on the search for the page that was made
    // without an answer.
    if (looksLost) jest.mocked(_get).mockRejectedValueOnce(lostConnection())
    const post = jest.mocked(_post).getMockImplementation()
    // The service stores the page first and only then is the answer lost, so the page exists
    // although the client saw a failure.
    jest.mocked(_post).mockImplementationOnce(async (...sent) => {
      await post?.(...sent)
      throw lostConnection()
    })
    // With looksLost 0 there is one try, with 1 there are two. In the last case the list is
    // reloaded after the first try, so 'new' is among the pages known when the second begins. It
    // no longer counts as the lost one, and a second save goes out.
    for (let tries = 0; tries <= looksLost; tries++) {
      await create()
      if (isSeen) await dispatch(getMyTemplateData())
    }
    expect(service.saves()).toHaveLength(isSeen ? 2 : 1)
    expect(editor().editorPage).toEqual({ id: 'new', state: 'open' })
  })

  test.each([
    ['names the limit', refusal(3), 'Maximum 12 templates allowed'],
    ['tells of other failures', lostConnection(), OFFLINEDESC.SAVEERROR],
  ])('%s', async (_, error, text) => {
    const service = pageService()
    service.hold(/post/)
    const creation = create()
    // The request exists only once the thunk has got to it. Released earlier, the optional call
    // below would do nothing and the creation would wait forever.
    await settled()
    await service.requests[0]?.release(error)
    await creation
    expect(toast()).toBe(text)
    // If the flag stayed true, saveTemplate would return at once at each later try.
    expect(editor().fetchingCreateMyTemplateDetail).toBe(false)
  })

  test('waits for no save of another page', async () => {
    const service = pageService(storedPage('1'))
    await dispatch(openEditor({ id: '1' }))
    void dispatch(manulSaveTemplate())
    await create()
    expect(service.saves()).toHaveLength(1)
  })
})

describe('deleting', () => {
  test.each([
    ['removes the page from the list', undefined, ['2'], 'Template deleted.'],
    ['shows why the service refuses', refusal(9, 'Not now'), ['1', '2'], 'Not now'],
    ['tells that there is no connection', lostConnection(), ['1', '2'], OFFLINEDESC.SAVEERROR],
    ['counts a page that is gone already as deleted', refusal(5, 'Not found'), ['2'], 'Template deleted.'],
  ])('%s', async (_, error, left, text) => {
    const service = pageService(storedPage('1'), storedPage('2'))
    await dispatch(getMyTemplateData())
    service.hold(/delete/)
    const deletion = dispatch(deleteTemplate('1'))
    await settled()
    // The list was asked for first, so the deletion is the last request and not the first.
    await service.requests.at(-1)?.release(error)
    await deletion
    // The list changes only after deletePage has ended without an error, so the refusal with 'Not
    // now' and the lost connection leave both pages.
    expect(listed()).toEqual(left)
    expect(toast()).toBe(text)
  })

  test('a page stays deleted when lists and Home were loading it, and the one in use takes its place', async () => {
    const service = pageService(storedPage('1', 'One', 'Published'), storedPage('2'))
    service.hold(/get/)
    void dispatch(getMyTemplateData())
    void dispatch(getMyTemplateDetail({ id: 0 }))
    await settled()
    // The copy keeps the loads that began before the deletion. They are answered after it, when an
    // old answer could bring page 1 back.
    const late = [...service.requests]
    service.letGo()

    await dispatch(deleteTemplate('1'))
    for (const request of late) await request.release()
    expect(listed()).toEqual(['2'])
    expect(editor().myTemplateDetail.data?.id).toBe('2')

    await dispatch(deleteTemplate('2'))
    await settled()
    // The list is empty by the time the open page is left, so no other page is asked for and the
    // detail stays empty.
    expect(editor().myTemplateDetail).toEqual({})
  })

  test('a page that was deleted on another device goes when it is opened', async () => {
    const service = pageService(storedPage('1'), storedPage('2'))
    await dispatch(getMyTemplateData())
    await dispatch(getMyTemplateDetail({ id: '1' }))
    // Only the service loses the page; the list and the open page in the store still have it.
    service.remove('1')
    await dispatch(openEditor({ id: '1' }))
    await settled()
    // Page 2 can take the place of page 1 because a failed editor no longer keeps other pages out.
    expect(editor()).toMatchObject({ editorPage: { state: 'failed' }, myTemplateDetail: { data: { id: '2' } } })
    expect(listed()).toEqual(['2'])
    expect(toast()).toBe('This page no longer exists.')
  })
})
