import { act, renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { getCollectionDetail } from '@/actions/bio/collections'
import { lostConnection } from '@/actions/bio/pageService.fake'
import { getPostList } from '@/actions/bio/post'
import { _get } from '@/core/client/client'
import { setChangeClickCollection } from '@/store/collections'
import { forgetAccount } from '@/store/rootReducer'
import { rootStore } from '@/store/rootStore'
import { useShopPages } from './useShopPages'

jest.mock('@/core/client/client', () => ({ _get: jest.fn() }))

const { dispatch } = rootStore

test.each([
  ['shop', () => dispatch(getPostList()), { data: [] }],
  ['collection', () => dispatch(getCollectionDetail({ id: 'c1' })), { data: { id: 'c1', data: [] } }],
])('a %s that could not be loaded is no empty one, and can be asked for again', async (kind, load, empty) => {
  dispatch(forgetAccount())
  dispatch(setChangeClickCollection(kind === 'collection'))
  const { result } = renderHook(useShopPages, {
    wrapper: ({ children }: { children: ReactNode }) => <Provider store={rootStore}>{children}</Provider>,
  })
  jest.mocked(_get).mockRejectedValueOnce(lostConnection())
  await act(async () => void (await load()))
  expect(result.current).toMatchObject({ isComing: false, isMissing: true })

  const answer = ({ apiUrl }: { apiUrl: string }) => (apiUrl.endsWith('collections') ? { data: [] } : empty)
  jest.mocked(_get).mockImplementation(async request => answer(request) as never)
  await act(async () => result.current.reload())
  expect(result.current).toMatchObject({ isComing: false, isMissing: false })
})
