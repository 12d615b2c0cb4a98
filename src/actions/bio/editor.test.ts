import { OFFLINEDESC } from '@/core/messages/OFFLINEDESC'
import { cleanMyTemplateDetail, editedPage, setEditorPage, setShowShare, setUnsentEdits } from '@/store/editor'
import { rootStore } from '@/store/rootStore'
import { setLoginStatus, setUserInfo } from '@/store/userInfo'
import type { UserRecord } from '@/types/account'
import type { BioTemplate, TemplateNode } from '@/types/template'
import { getBackgroundImageData, getInfoData, getLinkData, getShopBannerData } from '@/utils/template/blockAccessors'
import { createComponent } from '@/utils/template/nodeIds'
import {
  closeEditor,
  drawEdit,
  editPage,
  editPageLater,
  manulSaveTemplate,
  openEditor,
  publishTemplate,
} from './editor'
import { canceled, lostConnection, pageService, settled, storedPage } from './pageService.fake'
import { getMyTemplateData, getMyTemplateDetail } from './pages'
import { sendUnsentEdits, unsentPages } from './unsentEdits'

jest.mock('@/core/client/client')

const { dispatch, getState } = rootStore
const editor = () => getState().editor
const toast = () => getState().mention.mentionText

function signIn(id: string) {
  dispatch(setUserInfo({ data: { id } as UserRecord }))
  dispatch(setLoginStatus('USERNAME_SIGN_IN'))
}

/** Names a page anew, as its sheet does. */
const naming =
  (title: string): Parameters<typeof editPage>[1] =>
  (tree, style) => {
    Object.assign(getInfoData(style, tree).title?.props ?? {}, { title })
  }
const edit = (name: string, id = editedPage(getState())?.id) => dispatch(editPage(id, naming(name)))

const treeOf = (page?: BioTemplate) => page?.templateOptions
const openName = () => getInfoData('module7', treeOf(editedPage(getState()))).title?.props.title

const renameShop = (page: BioTemplate) => {
  page.data.shopTitle = 'Theirs'
}
const openShopName = () => getShopBannerData('module7', treeOf(editedPage(getState()))).shopBannerData?.props.title

beforeEach(() => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] })
  signIn('ana')
})
afterEach(() => {
  jest.runAllTimers()
  dispatch(setEditorPage(undefined))
  dispatch(cleanMyTemplateDetail())
  dispatch(setUnsentEdits({}))
  dispatch(setShowShare(false))
})

describe('opening the editor', () => {
  test('shows the page as the service has it now, and none before', async () => {
    const service = pageService(storedPage('1', 'Old'))
    await dispatch(getMyTemplateDetail({ id: 0 }))
    service.change('1', page => {
      page.data.name = 'Changed elsewhere'
    })
    const opening = dispatch(openEditor({ id: '1' }))
    void edit('Not yet', '1')
    expect(editedPage(getState())).toBeUndefined()
    await opening
    expect(openName()).toBe('Changed elsewhere')
  })

  test('a failed load leaves the stored copy alone, and can be tried again', async () => {
    const service = pageService(storedPage('1'))
    service.hold(/get/)
    const opening = dispatch(openEditor({ id: '1' }))
    await settled()
    await service.requests[0]?.release(lostConnection())
    await opening
    expect(editor().editorPage).toEqual({ id: '1', state: 'failed' })
    service.letGo()
    await dispatch(openEditor({ id: '1' }))
    expect(openName()).toBe('1')
  })

  test('late answers replace no page in the editor, and no edit reaches another one', async () => {
    const service = pageService(storedPage('1', 'One', 'Published'), storedPage('2', 'Two'))
    service.hold(/get/)
    void dispatch(getMyTemplateDetail({ id: 0 }))
    void dispatch(openEditor({ id: '1' }))
    await settled()
    dispatch(closeEditor('1'))
    service.letGo()
    await dispatch(openEditor({ id: '2' }))
    for (const request of service.requests.slice(0, 2)) await request.release()
    expect(openName()).toBe('Two')

    await edit('Meant for the first', '1')
    expect(service.saves()).toEqual([])
    dispatch(closeEditor('1'))
    expect(openName()).toBe('Two')
  })

  test('whoever leaves a draft finds her published page on Home again', async () => {
    pageService(storedPage('1', 'One', 'Published'), storedPage('2', 'Two'))
    await dispatch(getMyTemplateData())
    await dispatch(openEditor({ id: '2' }))
    dispatch(closeEditor('2'))
    await settled()
    expect(editor().myTemplateDetail.data?.id).toBe('1')
  })

  test.each([
    ['finds it on Home', undefined, ['2', '2', '2']],
    ['finds her published page there when that fails', lostConnection(), ['2', '2', '1']],
  ])('whoever leaves a draft that is being published %s', async (_, error, shown) => {
    const service = pageService(storedPage('1', 'One', 'Published'), storedPage('2', 'Two'))
    await dispatch(getMyTemplateData())
    service.hold(/post|get .0/)
    void dispatch(getMyTemplateDetail({ id: 0 }))
    await settled()
    const late = service.requests.at(-1)
    await dispatch(openEditor({ id: '2' }))
    const publication = dispatch(publishTemplate('2'))
    await settled()
    const request = service.requests.at(-1)
    dispatch(closeEditor('2'))
    service.letGo()
    await late?.release()
    const onHome = [editor().myTemplateDetail.data?.id]
    await dispatch(openEditor({ id: '1' }))
    dispatch(closeEditor('1'))
    await settled()
    onHome.push(editor().myTemplateDetail.data?.id)
    await request?.release(error)
    await publication
    await settled()
    onHome.push(editor().myTemplateDetail.data?.id)
    expect(onHome).toEqual(shown)
  })
})

describe('edits', () => {
  test('are drawn without being sent, and leave other blocks alone', async () => {
    const service = pageService(storedPage('1'))
    await dispatch(openEditor({ id: '1' }))
    const before = treeOf(editedPage(getState()))
    for (const opacity of [0.1, 0.2, 0.3]) {
      dispatch(
        drawEdit('1', (tree, style) => {
          Object.assign(getBackgroundImageData(style, tree).backgroundImage?.style ?? {}, { opacity })
        }),
      )
    }
    const after = treeOf(editedPage(getState()))
    expect(getBackgroundImageData('module7', after).backgroundImage?.style?.opacity).toBe(0.3)
    expect(getInfoData('module7', after).title).toBe(getInfoData('module7', before).title)
    expect(after?.slice(1)).toEqual(before?.slice(1))
    expect(after?.[1]).toBe(before?.[1])

    await settled()
    expect(service.saves()).toEqual([])
    await dispatch(manulSaveTemplate())
    expect(service.saves()).toHaveLength(1)
  })

  test('are saved one after another, each time with the newest state', async () => {
    const service = pageService(storedPage('1'))
    await dispatch(openEditor({ id: '1' }))
    service.hold(/post/)
    const saves = [edit('A')]
    await settled()
    saves.push(edit('B'), edit('C'), edit('D'))
    await settled()
    expect(service.saves()).toHaveLength(1)
    service.letGo()
    await service.requests.at(-1)?.release()
    await Promise.all(saves)
    expect(service.saves().map(([, , name]) => name)).toEqual(['A', 'D'])
    expect(editor()).toMatchObject({ unsentEdits: {}, fetchingSaveMyTemplateDetail: false })
    expect(editedPage(getState())?.data).toMatchObject({ name: 'D', links: [{ title: 'Link' }] })
  })

  test('of one page do not wait for those of another', async () => {
    const service = pageService(storedPage('1'), storedPage('2'))
    await dispatch(openEditor({ id: '1' }))
    service.hold(/post/)
    const first = edit('A')
    await settled()
    const held = service.requests.at(-1)
    service.letGo()
    await dispatch(openEditor({ id: '2' }))
    await edit('B')
    expect(service.names()).toEqual({ 1: '1', 2: 'B' })
    await held?.release()
    await first
    expect(service.names()).toEqual({ 1: 'A', 2: 'B' })
  })

  test('meet what was changed elsewhere while the editor was open', async () => {
    const service = pageService(storedPage('1'))
    await dispatch(openEditor({ id: '1' }))
    service.change('1', renameShop)
    await edit('Mine')
    expect(service.requests.at(-1)?.body.data).toMatchObject({ name: 'Mine', shopTitle: 'Theirs' })
    expect([openName(), openShopName()]).toEqual(['Mine', 'Theirs'])
  })

  test('that end after the editor was left still reach their page', async () => {
    const service = pageService(storedPage('1'), storedPage('2'))
    await dispatch(openEditor({ id: '1' }))
    dispatch(closeEditor('1'))
    await dispatch(openEditor({ id: '2' }))
    await dispatch(editPageLater('1', naming('Late')))
    expect(service.names()).toEqual({ 1: 'Late', 2: '2' })
    expect(openName()).toBe('2')
  })

  test('leave a link out when the last free place was taken elsewhere, and say so', async () => {
    const page = storedPage('1')
    const add = (title: string) => ({ title, url: `https://${title}.test` })
    page.data.links = Array.from({ length: 11 }, (_, place) => add(`${place}`)) as never
    const service = pageService(page)
    await dispatch(openEditor({ id: '1' }))
    service.change('1', ({ data }) => data.links.push(add('theirs') as never))
    await dispatch(
      editPage('1', tree => {
        const links: TemplateNode[] = getLinkData('module7', tree).linkGroup?.props.children ?? []
        links.push(createComponent({ moduleName: 'LinkItem', props: add('mine') }))
      }),
    )
    const links: TemplateNode[] = getLinkData('module7', treeOf(editedPage(getState()))).linkGroup?.props.children ?? []
    expect(links.map(({ props }) => props.title).slice(10)).toEqual(['10', 'theirs'])
    expect(toast()).toBe('Maximum 12 links allowed')
    expect(unsentPages(getState())).toEqual([])
  })

  test.each([
    ['tells that it failed', lostConnection(), OFFLINEDESC.SAVEERROR],
    ['is silent when the request was cancelled', canceled(), ''],
  ])('a save that fails %s, and the edit is laid over the newest page later', async (_, error, text) => {
    const service = pageService(storedPage('1', 'Old', 'Published'), storedPage('2'))
    await dispatch(openEditor({ id: '1' }))
    service.hold(/post/)
    const save = edit('Mine')
    await settled()
    await service.requests.at(-1)?.release(error)
    await save
    expect(toast()).toBe(text)
    expect(openName()).toBe('Mine')

    service.letGo()
    service.change('1', renameShop)
    await dispatch(openEditor({ id: '2' }))
    await dispatch(openEditor({ id: '1' }))
    expect([openName(), openShopName()]).toEqual(['Mine', 'Theirs'])
    await settled()
    expect(service.saves().at(-1)).toEqual(['1', 'Published', 'Mine'])
    expect(editor().unsentEdits).toEqual({})
  })

  test('wait for their own account, and go when there is a connection', async () => {
    const service = pageService(storedPage('1'))
    await dispatch(openEditor({ id: '1' }))
    service.hold(/get/)
    const save = edit('Mine')
    await settled()
    await service.requests.at(-1)?.release(lostConnection())
    await save
    service.letGo()

    signIn('ben')
    await dispatch(sendUnsentEdits())
    expect(service.saves()).toEqual([])
    signIn('ana')
    await dispatch(sendUnsentEdits())
    await dispatch(sendUnsentEdits())
    expect(service.saves()).toEqual([['1', 'Draft', 'Mine']])
  })

  test('are not sent twice when only the answer was lost', async () => {
    const service = pageService(storedPage('1'))
    await dispatch(openEditor({ id: '1' }))
    service.hold(/post/)
    const save = edit('Mine')
    await settled()
    service.change('1', page => {
      page.data.name = 'Mine'
    })
    await service.requests.at(-1)?.release(lostConnection())
    await save
    service.letGo()
    await dispatch(sendUnsentEdits())
    expect(service.saves()).toHaveLength(1)
    expect(unsentPages(getState())).toEqual([])
  })

  test.each([
    ['in one that this version does not know', 'Scheduled', [['1', 'Scheduled', 'Mine']]],
    ['on the device when none came', null, []],
  ])('leave the status of a page alone: %s', async (_, status, saves) => {
    const service = pageService(storedPage('1', 'Old', status as never))
    await dispatch(openEditor({ id: '1' }))
    await edit('Mine')
    expect(service.saves()).toEqual(saves)
    expect(unsentPages(getState())).toEqual(saves.length ? [] : ['1'])
  })

  test('take back what is still on its way, also when its answer is lost', async () => {
    const service = pageService(storedPage('1'))
    const links = () => service.requests.at(-1)?.body.data?.links.map(({ title }) => title)
    const editLinks = (change: (links: TemplateNode[]) => TemplateNode[]) =>
      dispatch(
        editPage('1', (tree, style) => {
          const { props } = getLinkData(style, tree).linkGroup as TemplateNode
          props.children = change(props.children)
        }),
      )
    await dispatch(openEditor({ id: '1' }))
    service.hold(/post/)
    const props = { '@type': 'Link', title: 'New', url: 'https://new.test', icon: '' }
    void editLinks(old => [...old, createComponent({ moduleName: 'LinkItem', props })])
    await settled()
    const save = service.requests.at(-1)
    expect(links()).toEqual(['Link', 'New'])
    void editLinks(all => all.slice(0, 1))
    await dispatch(openEditor({ id: '1' }))

    service.change('1', page => Object.assign(page, structuredClone(save?.body), { id: '1' }))
    service.change('1', renameShop)
    service.letGo()
    await save?.release(lostConnection())
    await dispatch(sendUnsentEdits())
    expect(service.saves()).toHaveLength(2)
    expect(links()).toEqual(['Link'])
  })

  test.each([
    ['edited', () => edit('Mine')],
    ['published', () => dispatch(publishTemplate('1'))],
  ])('are given up when a page that was deleted elsewhere is %s: its editor has to find out', async (_, change) => {
    const service = pageService(storedPage('1'))
    await dispatch(openEditor({ id: '1' }))
    service.remove('1')
    await change()
    expect(unsentPages(getState())).toEqual([])
    expect(editor().editorPage).toEqual({ id: '1', state: 'loading' })
    expect(toast()).toBe('')
  })
})

describe('publishing', () => {
  test('sends the newest edits, and later saves keep every page as visitors see it', async () => {
    const service = pageService(storedPage('1', 'One', 'Published'), storedPage('2', 'Two'))
    await dispatch(getMyTemplateData())
    await dispatch(openEditor({ id: '2' }))
    service.hold(/post/)
    void edit('Newest')
    const publication = dispatch(publishTemplate('2'))
    await settled()
    await service.requests.at(-1)?.release()
    const publishing = service.requests.at(-1)
    expect(publishing?.body).toMatchObject({ id: '2', status: 'Published', data: { name: 'Newest' } })

    await dispatch(openEditor({ id: '1' }))
    const rename = edit('Renamed')
    await settled()
    service.letGo()
    await publishing?.release()
    await Promise.all([publication, rename])

    expect(service.published()).toEqual(['2'])
    expect(service.names()).toEqual({ 1: 'Renamed', 2: 'Newest' })
    await settled()
    const listed = editor().myTemplateData.data?.map(({ id, status }) => [id, status]) ?? []
    expect(Object.fromEntries(listed)).toEqual({ 1: 'Draft', 2: 'Published' })
    expect(editedPage(getState())).toMatchObject({ id: '1', status: 'Draft' })
    expect(editor()).toMatchObject({ showShare: false, fetchingSaveMyTemplateDetail: false })
  })

  test('waits 8 s for the save of another page that hangs, which is sent again afterwards', async () => {
    const service = pageService(storedPage('1'), storedPage('2'))
    await dispatch(openEditor({ id: '1' }))
    service.hold(/post/)
    void edit('Renamed')
    await settled()
    void edit('Renamed again')
    const publication = dispatch(publishTemplate('2'))
    await settled()
    jest.advanceTimersByTime(7999)
    await settled()
    expect(service.saves()).toHaveLength(1)

    service.letGo()
    jest.advanceTimersByTime(1)
    await publication
    expect(service.published()).toEqual(['2'])
    await settled()
    expect(service.names()).toMatchObject({ 1: 'Renamed again' })
    expect(service.published()).toEqual(['2'])
  })

  test.each([
    ['was taken is done', true, '', 'Published'],
    ['never arrived has failed', false, OFFLINEDESC.SAVEERROR, 'Draft'],
  ])('a publication without an answer that %s', async (_, isTaken, text, status) => {
    const service = pageService(storedPage('1', 'Old'))
    await dispatch(openEditor({ id: '1' }))
    service.hold(/post/)
    const publication = dispatch(publishTemplate('1'))
    await settled()
    if (isTaken) service.change('1', page => Object.assign(page, { status }))
    await service.requests.at(-1)?.release(lostConnection())
    await publication
    expect(toast()).toBe(text)
    expect(editor().showShare).toBe(isTaken)
    expect(editedPage(getState())?.status).toBe(status)
  })

  test('an edit made meanwhile is saved afterwards, as published', async () => {
    const service = pageService(storedPage('1', 'Old'))
    await dispatch(openEditor({ id: '1' }))
    service.hold(/post/)
    const publication = dispatch(publishTemplate('1'))
    await settled()
    const save = edit('New')
    service.letGo()
    await service.requests.at(-1)?.release()
    await Promise.all([publication, save])
    expect(service.saves()).toEqual([
      ['1', 'Published', 'Old'],
      ['1', 'Published', 'New'],
    ])
    expect(openName()).toBe('New')
    expect(editor().showShare).toBe(true)
    expect(editedPage(getState())?.status).toBe('Published')
  })
})
