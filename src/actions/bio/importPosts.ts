/*
 * Lists a creator's media from Instagram or TikTok, turns the ticked ones into posts, and reads
 * and stores the switch for automatic import. The platform comes from the editor position in the
 * store: 'IG' means Instagram, everything else TikTok. It decides the address of the list, the
 * builder of the posts and the key of the switch. Since it can change while a request runs, the
 * thunks pick what depends on it before they wait.
 */
import { addOnce } from '@/actions/addOnce'
import { type AskOptions, loadList, loadMore, type PagedList } from '@/actions/loadList'
import { whileLoading } from '@/actions/whileLoading'
import { _get } from '@/core/client/client'
import { readRemoteEntry, writeRemoteStorage } from '@/core/client/remoteStorage'
import { noAnswer, requestFailure } from '@/core/client/requestFailure'
import { segment } from '@/core/client/segment'
import { showNoCancelModal } from '@/core/messages/showModal'
import { tellFailure } from '@/core/messages/tellFailure'
import type { MoveOn } from '@/core/moveOn'
import {
  type ImportedMedia,
  isAutoSaveMoved,
  setFetchingIGPostList,
  setFetchingIGPostListLoadMore,
  setIGAutoSaveCurrentStatus,
  setIGAutoSaveOriginStatus,
  setIGPostList,
  setIGPostListFailed,
  tickedMedia,
} from '@/store/post'
import { createAppAsyncThunk, type RootState } from '@/store/rootStore'
import type { RemoteStorageEntry } from '@/types/account'
import { socialMedia } from '@/utils/answers/feed'
import { joinRows } from '@/utils/answers/page'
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
  // A first load hands over no page and is stored as page 1. The number is kept beside the rows
  // because `next` counts on from it.
  store: (list, page = 1) => [setIGPostList({ ...list, page })],
  // Gives false when nothing more is to come, otherwise the number to ask for: page 1 with
  // `hasMore` leads to 2, and a list without a number counts as page 1.
  next: ({ post: { IGPostList } }) => !!IGPostList.paging?.hasMore && (IGPostList.page ?? 1) + 1,
  // The new page is spread first, so its `paging` replaces the old one and `next` sees the latest
  // `hasMore`; only the rows are joined.
  join: ({ post }, page) => ({ ...page, data: joinRows(post.IGPostList.data, page.data) }),
}

export const getIGPostList = createAppAsyncThunk('Post/getIGPostList', (_: undefined, { dispatch, getState }) => {
  // Worked out once per load, outside `ask`: every request made through this `ask` stays with the
  // platform that was chosen when the load began.
  const apiUrl = `/kelpa/v1/third-party/${segment(isInstagram(getState()) ? 'Instagram' : 'Tiktok')}/medias`
  // The options are spread last, so they win over the defaults before them.
  const ask = (page = 1, options?: AskOptions) =>
    _get({ apiUrl, bio: true, data: { count: 20, isVisible: true, page, ...options } }, mediaPage)
  return dispatch(loadList(media, ask))
})

export const getIGPostListLoadMore = createAppAsyncThunk('Post/getIGPostListLoadMore', (_: undefined, { dispatch }) =>
  dispatch(loadMore(media)),
)

/** Makes posts of the ticked media. */
export const addIGPostToMasnory = createAppAsyncThunk(
  'Post/addIGPostToMasnory',
  async ({ moveOn }: { moveOn: MoveOn }, { dispatch, getState }) => {
    // One snapshot gives both the builder and the ticked media, so a later switch of platform
    // can't pair media with the wrong builder.
    const state = getState()
    const build = isInstagram(state) ? buildIGItem : buildTTItem
    // The key names a medium by its id. With 'a' on its way and 'a' and 'b' ticked, the callback
    // gets just 'b'.
    await addOnce(
      tickedMedia(state.post),
      ({ id }) => `medium ${id}`,
      async ticked => {
        // The reminder and the step back wait for this; if it rejects, neither happens and the
        // picker stays open.
        await dispatch(createPosts(ticked.map(build)))
        showNoCancelModal({
          desc: "Don't forget to add products! Posts with no products won’t be exposed to your audience.",
          okText: 'Confirm',
        })
        moveOn(screen => screen.goBack())
      },
    )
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
    const show = (stored?: RemoteStorageEntry) => {
      // The picker of the other platform may be open by now.
      if (autoSaveKey(getState()).key !== key) return
      // Without an entry only the current status becomes 'true' while the original stays as it
      // was. That difference makes the next save write it. A status that the creator has already
      // set is left alone.
      if (stored) dispatch(setIGAutoSaveOriginStatus(stored))
      else if (getState().post.IGAutoSaveCurrentStatus === '') dispatch(setIGAutoSaveCurrentStatus('true'))
    }
    // After a failed read `show` doesn't run, so the status stays empty and a save writes nothing
    // unless the creator moves the switch.
    await readRemoteEntry(service, key).then(show).catch(noAnswer)
  },
)

/** Stores the switch, if the creator has moved it. False when she was told that it failed. */
export const saveIGAutoSaveStatus = createAppAsyncThunk(
  'Post/saveIGAutoSaveStatus',
  async (_: undefined, { dispatch, getState }) => {
    const { post } = getState()
    // Nothing to store counts as success, without a request.
    if (!isAutoSaveMoved(post)) return true
    const { service, key } = autoSaveKey(getState())
    try {
      await whileLoading(() => writeRemoteStorage(service, key, post.IGAutoSaveCurrentStatus))
      // Reads the entry back so that the original status follows what was stored. Nobody waits for
      // it: the result is true even if this read fails.
      void dispatch(getIGAutoSaveOriginStatus())
      return true
    } catch (error) {
      dispatch(tellFailure(requestFailure(error)))
      return false
    }
  },
)
