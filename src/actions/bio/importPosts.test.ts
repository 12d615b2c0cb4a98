/*
 * Runs the import thunks against the real root store, with the network client and the writing to
 * remote storage replaced by mocks. The tests share that store, so what one leaves behind, such as
 * the chosen platform, is still there for the next. Outcomes are read from the store or from the
 * calls that the mocks recorded.
 */
import { AxiosError, type AxiosResponse } from 'axios'
import { _get, _post } from '@/core/client/client'
import { writeRemoteStorage } from '@/core/client/remoteStorage'
import { setCurrentSelectPostPosition } from '@/store/editorPosition'
import { clearImport, setIGAutoSaveCurrentStatus, setIGPostItemChecked, setIGPostList, setPostList } from '@/store/post'
import { rootStore } from '@/store/rootStore'
import type { NewPost, SocialMedia } from '@/types/feed'
import { addIGPostToMasnory, getIGAutoSaveOriginStatus, saveIGAutoSaveStatus } from './importPosts'

jest.mock('@/core/client/client', () => ({ _get: jest.fn(), _post: jest.fn() }))
// Reading stays real and ends in the mocked `_get`, so a refusal passes through the actual
// handling of errors.
jest.mock('@/core/client/remoteStorage', () => ({
  ...jest.requireActual('@/core/client/remoteStorage'),
  writeRemoteStorage: jest.fn(),
}))

const { dispatch, getState } = rootStore
const refusal = (code?: number) =>
  new AxiosError('refused', 'ERR_BAD_REQUEST', undefined, undefined, { status: 400, data: { code } } as AxiosResponse)

// The last two columns are what the creator sets before saving and what should be written;
// undefined stands for no move and no write. Code 5 tells a switch without an entry from a read
// that failed.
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

test('a late setting of the other platform does not show', async () => {
  dispatch(clearImport())
  // The promise runs its callback at once, so `answer` already holds the resolver when it is
  // called below.
  let answer = () => {}
  const setting = new Promise(resolve => (answer = () => resolve({ value: 'true' })))
  jest.mocked(_get).mockReturnValue(setting as ReturnType<typeof _get>)
  dispatch(setCurrentSelectPostPosition('IG'))
  const reading = dispatch(getIGAutoSaveOriginStatus())
  dispatch(setCurrentSelectPostPosition('TT'))
  answer()
  await reading
  expect(getState().post.IGAutoSaveOriginStatus).toBe('')
})

test('a medium that is on its way is not sent again, however often "Save" is pressed', async () => {
  const media = ['a', 'b'].map(id => ({ id, mediaType: 'IMAGE', status: 'PostTypesDisplay' }) as SocialMedia)
  dispatch(setIGPostList({ data: media }))
  dispatch(setPostList({}))
  // This request never ends, so 'a' is still on its way when 'b' gets ticked: four presses make
  // two requests, one with 'a' and one with 'b'.
  jest.mocked(_post).mockReturnValue(new Promise(() => {}))
  for (const { id } of media) {
    dispatch(setIGPostItemChecked({ id, value: true }))
    void dispatch(addIGPostToMasnory({ moveOn: () => {} }))
    void dispatch(addIGPostToMasnory({ moveOn: () => {} }))
  }
  const sent = jest.mocked(_post).mock.calls.map(([{ data }]) => (data as { data: { data: NewPost[] } }).data.data)
  expect(sent.map(posts => posts.map(post => post.sourcesId))).toEqual([['a'], ['b']])
})
