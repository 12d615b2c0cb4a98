import { loadList, loadMore, type PagedList } from '@/actions/loadList'
import { _get } from '@/core/client/client'
import { NEVER_WRITTEN, writeRemoteStorage } from '@/core/client/remoteStorage'
import { requestFailure } from '@/core/client/requestFailure'
import { showAlert } from '@/core/messages/showAlert'
import type { MoveOn } from '@/core/moveOn'
import { setLoadingVisible } from '@/store/loading'
import {
  type ImportedMedia,
  setFetchingIGPostList,
  setFetchingIGPostListLoadMore,
  setIGAutoSaveCurrentStatus,
  setIGAutoSaveOriginStatus,
  setIGPostList,
  setIGPostListFailed,
  tickedMedia,
} from '@/store/post'
import { createAppAsyncThunk, type RootState } from '@/store/rootStore'
import { remoteStorageEntry } from '@/utils/answers/account'
import { socialMedia } from '@/utils/answers/feed'
import { buildIGItem, buildTTItem } from '@/utils/importedPost'
import { flag, listOf, recordOf } from '@/utils/read'
import { createPosts } from './createPosts'

const isInstagram = ({ editorPosition }: RootState) => editorPosition.currentSelectPostPosition === 'IG'

const mediaPage = recordOf<Pick<ImportedMedia, 'data' | 'paging'>>({
  data: listOf(socialMedia),
  paging: recordOf({ hasMore: flag }),
})

/** The creator's media on the chosen platform, to import from. */
const media: PagedList<ImportedMedia, number> = {
  name: 'post/IGPostList',
  busy: setFetchingIGPostList,
  busyMore: setFetchingIGPostListLoadMore,
  failed: setIGPostListFailed,
  store: (list, page = 1) => [setIGPostList({ ...list, page })],
  next: ({ post: { IGPostList } }) => !!IGPostList.paging?.hasMore && (IGPostList.page ?? 1) + 1,
  join: ({ post }, page) => ({ ...page, data: [...(post.IGPostList.data ?? []), ...(page.data ?? [])] }),
}

export const getIGPostList = createAppAsyncThunk('Post/getIGPostList', (_: undefined, { dispatch, getState }) => {
  const apiUrl = `/kelpa/v1/third-party/${isInstagram(getState()) ? 'Instagram' : 'Tiktok'}/medias`
  const ask = (page = 1) => _get({ apiUrl, bio: true, data: { count: 20, isVisible: true, page } }, mediaPage)
  return dispatch(loadList(media, ask))
})

export const getIGPostListLoadMore = createAppAsyncThunk('Post/getIGPostListLoadMore', (_: undefined, { dispatch }) =>
  dispatch(loadMore(media)),
)

/** Makes posts of the ticked media. */
export const addIGPostToMasnory = createAppAsyncThunk(
  'Post/addIGPostToMasnory',
  async ({ moveOn }: { moveOn: MoveOn }, { dispatch, getState }) => {
    const state = getState()
    const ticked = tickedMedia(state.post)
    if (!ticked.length || state.loading.loadingVisible) return
    dispatch(setLoadingVisible(true)) // however long it takes: a second press would make every post twice
    try {
      await dispatch(createPosts(ticked.map(isInstagram(state) ? buildIGItem : buildTTItem)))
      showAlert({
        title: '',
        desc: "Don't forget to add products! Posts with no products won’t be exposed to your audience.",
        buttonOptions: [{ text: 'Confirm' }],
      })
      moveOn(screen => screen.goBack())
    } finally {
      dispatch(setLoadingVisible(false))
    }
  },
)

/** Where the service keeps whether new media are imported by themselves. */
const autoSaveKey = (state: RootState) =>
  isInstagram(state)
    ? { service: 'instagram', key: 'ig_post_autosync' }
    : { service: 'tiktok', key: 'tt_post_autosync' }

/** Reads that switch. Until it was first stored it counts as on, and the next "Save" stores it so. */
export const getIGAutoSaveOriginStatus = createAppAsyncThunk(
  'Post/getIGAutoSaveOriginStatus',
  async (_: undefined, { dispatch, getState }) => {
    const { service, key } = autoSaveKey(getState())
    try {
      const apiUrl = `/kelpa/v1/remotestorage/${service}/${key}`
      dispatch(setIGAutoSaveOriginStatus(await _get({ apiUrl }, remoteStorageEntry)))
    } catch (error) {
      const isUntouched = getState().post.IGAutoSaveCurrentStatus === ''
      if (requestFailure(error).code === NEVER_WRITTEN && isUntouched) dispatch(setIGAutoSaveCurrentStatus('true'))
    }
  },
)

/** Stores the switch, if the creator has moved it. */
export const saveIGAutoSaveStatus = createAppAsyncThunk(
  'Post/saveIGAutoSaveStatus',
  async (_: undefined, { dispatch, getState }) => {
    const { IGAutoSaveCurrentStatus, IGAutoSaveOriginStatus } = getState().post
    const stored = IGAutoSaveOriginStatus || undefined
    if (!IGAutoSaveCurrentStatus || IGAutoSaveCurrentStatus === stored?.value) return
    const { service, key } = autoSaveKey(getState())
    await writeRemoteStorage(service, key, IGAutoSaveCurrentStatus)
    await dispatch(getIGAutoSaveOriginStatus())
  },
)
