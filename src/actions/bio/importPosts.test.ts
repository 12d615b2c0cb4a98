import { AxiosError, type AxiosResponse } from 'axios'
import { _get } from '@/core/client/client'
import { writeRemoteStorage } from '@/core/client/remoteStorage'
import { clearImport, setIGAutoSaveCurrentStatus } from '@/store/post'
import { rootStore } from '@/store/rootStore'
import { getIGAutoSaveOriginStatus, saveIGAutoSaveStatus } from './importPosts'

jest.mock('@/core/client/client', () => ({ _get: jest.fn() }))
jest.mock('@/core/client/remoteStorage', () => ({ NEVER_WRITTEN: 5, writeRemoteStorage: jest.fn() }))

const { dispatch } = rootStore
const refusal = (code?: number) =>
  new AxiosError('refused', 'ERR_BAD_REQUEST', undefined, undefined, { status: 400, data: { code } } as AxiosResponse)

test.each([
  ['was never stored', refusal(5), undefined, 'true'],
  ['could not be read', refusal(), undefined, undefined],
  ['could not be read and was moved', refusal(), 'false', 'false'],
] as const)('a switch that %s is saved as what the creator saw', async (_, failure, moved, saved) => {
  jest.mocked(writeRemoteStorage).mockClear()
  jest.mocked(_get).mockRejectedValue(failure)
  dispatch(clearImport())
  await dispatch(getIGAutoSaveOriginStatus())
  if (moved) dispatch(setIGAutoSaveCurrentStatus(moved))
  await dispatch(saveIGAutoSaveStatus())
  expect(jest.mocked(writeRemoteStorage).mock.calls.map(([, , value]) => value)).toEqual(saved ? [saved] : [])
})
