import { _post } from '@/core/client/client'
import { requestFailure } from '@/core/client/requestFailure'
import { AFLogEvent, fIRAnalyticsLogEvent } from '@/core/tracking/analytics'
import type { AppDispatch, RootState } from '@/store/rootStore'
import type { Id } from '@/types/common'
import type { NewPost } from '@/types/feed'
import { listOf, recordOf, text } from '@/utils/read'
import { getPostList, showWholeShop } from './post'

const madePosts = recordOf({ data: listOf(recordOf({ id: text })) })

/** What was sent last without an answer, and the entries that the shop had before: the service may have made it. */
let unanswered = { sources: '', before: [] as Id[] }

/** Puts posts into the page's shop: once, however often it is tried. A failed request is the caller's. */
export const createPosts = (posts: NewPost[]) => async (dispatch: AppDispatch, getState: () => RootState) => {
  const sources = posts.map(post => post.sourcesId).join()
  if (sources === unanswered.sources && (await dispatch(findUnanswered))) return

  const before = getState().post.postList.data?.map(({ id }) => id) ?? []
  const data = { '@type': 'type.googleapis.com/quorvelin.kelpa.v1.post.CreatePostRequest', data: posts }
  try {
    const made = await _post({ apiUrl: '/kelpa/v2/feeds', purpose: sources, data: { type: 'Post', data } }, madePosts)
    reportPosts(
      getState(),
      made.data.map(post => post.id),
    )
    dispatch(showWholeShop)
  } catch (error) {
    if (!requestFailure(error).isCutOff) throw error
    unanswered = { sources, before }
    if (!(await dispatch(findUnanswered))) throw error
  }
}

/** Posts are made all together or not at all, and stand at the shop's beginning. */
const findUnanswered = async (dispatch: AppDispatch, getState: () => RootState) => {
  await dispatch(getPostList())
  const sources = unanswered.sources.split(',')
  const made = (getState().post.postList.data ?? []).flatMap(({ id, type, data }) =>
    type === 'Post' && !unanswered.before.includes(id) && sources.includes(data.sourcesId) ? data.id : [],
  )
  if (!made.length) return false
  unanswered = { sources: '', before: [] }
  reportPosts(getState(), made)
  dispatch(showWholeShop)
  return true
}

function reportPosts({ editor, userInfo }: RootState, postIds: Id[]) {
  const creator = { userId: userInfo.userInfoData.data?.id ?? '', tplId: editor.myTemplateDetail.data?.id ?? '' }
  AFLogEvent('af_add_post', { ...creator, postId: postIds })
  for (const postId of postIds) fIRAnalyticsLogEvent('add_post', { ...creator, postId })
}
