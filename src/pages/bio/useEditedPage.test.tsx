import { act, renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { _get } from '@/core/client/client'
import { setMyTemplateDetail } from '@/store/editor'
import { rootStore } from '@/store/rootStore'
import type { BioTemplate } from '@/types/template'
import { useEditedPage } from './useEditedPage'

jest.mock('@/core/client/client')

const page = (id: string) => ({ id, parentId: 'module7', status: 'Draft', block: [] }) as unknown as BioTemplate
const answer = (id: string) => ({ data: { data: { data: page(id) } } }) as Awaited<ReturnType<typeof _get>>

const editorOn = (id?: string) =>
  renderHook(() => useEditedPage(id), {
    wrapper: ({ children }: { children: ReactNode }) => <Provider store={rootStore}>{children}</Provider>,
  })

test('the editor shows no page but the one it was opened on', async () => {
  rootStore.dispatch(setMyTemplateDetail({ data: page('other') }))
  jest.mocked(_get).mockRejectedValueOnce(new Error('offline')).mockResolvedValueOnce(answer('mine'))

  const { result } = editorOn('mine')
  expect(result.current).toMatchObject({ page: undefined, hasFailed: false })

  await act(async () => {})
  expect(result.current).toMatchObject({ page: undefined, hasFailed: true })

  await act(async () => result.current.reload())
  expect(result.current).toMatchObject({ page: { id: 'mine' }, hasFailed: false })

  act(() => void rootStore.dispatch(setMyTemplateDetail({ data: page('other') })))
  expect(result.current.page).toBeUndefined()
})

test('a new page, which comes without its id, is kept apart from others as well', () => {
  jest.mocked(_get).mockReturnValue(new Promise(() => {}))
  rootStore.dispatch(setMyTemplateDetail({ data: page('new') }))
  const { result } = editorOn()
  expect(result.current.page?.id).toBe('new')
  act(() => void rootStore.dispatch(setMyTemplateDetail({ data: page('other') })))
  expect(result.current.page).toBeUndefined()
})
