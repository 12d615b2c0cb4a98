import { showLoading } from '@/actions/app/loading'
import { _get, _post } from '@/core/client/client'
import { writeRemoteStorage } from '@/core/client/remoteStorage'
import { showAlert } from '@/core/messages/showAlert'
import type { MoveOn } from '@/core/moveOn'
import { AFLogEvent, fIRAnalyticsLogEvent } from '@/core/tracking/analytics'
import { setLoadingVisible } from '@/store/loading'
import { setIGAutoSaveOriginStatus } from '@/store/post'
import { createAppAsyncThunk, type RootState } from '@/store/rootStore'
import type { Id } from '@/types/common'
import { remoteStorageEntry } from '@/utils/answers/account'
import { buildIGItem, buildTTItem } from '@/utils/importedPost'
import { listOf, recordOf, text } from '@/utils/read'
import { getPostList } from './post'

const isInstagram = ({ editorPosition }: RootState) => editorPosition.currentSelectPostPosition === 'IG'

const madePosts = recordOf({ data: listOf(recordOf({ id: text })) })

/** Makes posts of the ticked media. */
export const addIGPostToMasnory = createAppAsyncThunk(
  'Post/addIGPostToMasnory',
  async ({ moveOn }: { moveOn: MoveOn }, { dispatch, getState }) => {
    const state = getState()
    if (state.post.IGPostItemCheckedCount === 0) return
    void dispatch(showLoading(true))
    try {
      const ticked = state.post.IGPostList.data?.filter(medium => medium.checked) ?? []
      const posts = {
        '@type': 'type.googleapis.com/quorvelin.kelpa.v1.post.CreatePostRequest',
        data: ticked.map(isInstagram(state) ? buildIGItem : buildTTItem),
      }
      const made = await _post({ apiUrl: '/kelpa/v2/feeds', data: { type: 'Post', data: posts } }, madePosts)
      reportPosts(
        state,
        made.data.map(post => post.id),
      )
      showAlert({
        title: '',
        desc: "Don't forget to add products! Posts with no products won’t be exposed to your audience.",
        buttonOptions: [{ text: 'Confirm' }],
      })
      void dispatch(getPostList())
      moveOn(screen => screen.goBack())
    } finally {
      dispatch(setLoadingVisible(false))
    }
  },
)

function reportPosts({ editor, userInfo }: RootState, postIds: Id[]) {
  const creator = { userId: userInfo.userInfoData.data?.id ?? '', tplId: editor.myTemplateDetail.data?.id ?? '' }
  AFLogEvent('af_add_post', { ...creator, postId: postIds })
  for (const postId of postIds) fIRAnalyticsLogEvent('add_post', { ...creator, postId })
}

/** Where the service keeps whether new media are imported by themselves. */
const autoSaveKey = (state: RootState) =>
  isInstagram(state)
    ? { service: 'instagram', key: 'ig_post_autosync' }
    : { service: 'tiktok', key: 'tt_post_autosync' }

/** Stores that switch, if the creator has moved it. */
export const saveIGAutoSaveStatus = createAppAsyncThunk(
  'Post/saveIGAutoSaveStatus',
  async (_: undefined, { dispatch, getState }) => {
    const { IGAutoSaveCurrentStatus, IGAutoSaveOriginStatus } = getState().post
    const stored = IGAutoSaveOriginStatus || undefined
    if (!IGAutoSaveCurrentStatus || IGAutoSaveCurrentStatus === stored?.value) return
    const { service, key } = autoSaveKey(getState())
    await writeRemoteStorage(service, key, IGAutoSaveCurrentStatus)
    const apiUrl = `/kelpa/v1/remotestorage/${service}/${key}`
    dispatch(setIGAutoSaveOriginStatus(await _get({ apiUrl }, remoteStorageEntry)))
  },
)
