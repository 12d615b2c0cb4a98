import { act, renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { lostConnection, pageService, settled, storedPage } from '@/actions/bio/pageService.fake'
import { getMyTemplateDetail } from '@/actions/bio/pages'
import { setEditorPage } from '@/store/editor'
import { rootStore } from '@/store/rootStore'
import { useEditedPage } from './useEditedPage'

jest.mock('@/core/client/client')
let mockIsFocused = true
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockIsFocused }))

const editorOn = (id?: string) =>
  renderHook(() => useEditedPage(id), {
    wrapper: ({ children }: { children: ReactNode }) => <Provider store={rootStore}>{children}</Provider>,
  })

test('the editor shows no page but the one it was opened on', async () => {
  const service = pageService(storedPage('other'), storedPage('mine'))
  await rootStore.dispatch(getMyTemplateDetail({ id: 'mine' }))
  service.hold(/get/)
  const { result, rerender, unmount } = editorOn('mine')
  await act(settled)
  expect(result.current).toMatchObject({ page: undefined, hasFailed: false })

  service.letGo()
  await act(async () => service.requests.at(-1)?.release(lostConnection()))
  expect(result.current).toMatchObject({ page: undefined, hasFailed: true })
  await act(async () => result.current.reload())
  expect(result.current).toMatchObject({ page: { id: 'mine' }, hasFailed: false })

  // An editor of another page comes above it and goes again.
  mockIsFocused = false
  const above = editorOn('other')
  act(() => void rootStore.dispatch(setEditorPage({ id: 'other', state: 'loading' })))
  rerender({})
  expect(result.current.page).toBeUndefined()
  mockIsFocused = true
  rerender({})
  above.unmount()
  await act(settled)
  expect(result.current.page?.id).toBe('mine')

  unmount()
  expect(rootStore.getState().editor.editorPage).toBeUndefined()
})

test('a new page, which comes without its id, is kept apart from others as well', async () => {
  pageService(storedPage('new'), storedPage('other'))
  await rootStore.dispatch(getMyTemplateDetail({ id: 'new' }))
  rootStore.dispatch(setEditorPage({ id: 'new', state: 'open' }))
  const { result } = editorOn()
  expect(result.current.page?.id).toBe('new')
  mockIsFocused = false
  act(() => void rootStore.dispatch(setEditorPage({ id: 'other', state: 'open' })))
  await act(async () => void rootStore.dispatch(getMyTemplateDetail({ id: 'other' })))
  expect(result.current.page).toBeUndefined()
})
