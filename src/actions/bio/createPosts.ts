import { _post } from '@/core/client/client'
import { AFLogEvent, fIRAnalyticsLogEvent } from '@/core/tracking/analytics'
import type { AppDispatch, RootState } from '@/store/rootStore'
import type { Id } from '@/types/common'
import type { NewPost } from '@/types/feed'
import { listOf, recordOf, text } from '@/utils/read'
import { getPostList } from './post'

const madePosts = recordOf({ data: listOf(recordOf({ id: text })) })

/** Puts posts into the page's shop. A failed request is the caller's. */
export const createPosts = (posts: NewPost[]) => async (dispatch: AppDispatch, getState: () => RootState) => {
  const data = { '@type': 'type.googleapis.com/quorvelin.kelpa.v1.post.CreatePostRequest', data: posts }
  const purpose = posts.map(post => post.sourcesId).join()
  const made = await _post({ apiUrl: '/kelpa/v2/feeds', purpose, data: { type: 'Post', data } }, madePosts)
  reportPosts(
    getState(),
    made.data.map(post => post.id),
  )
  void dispatch(getPostList())
}

function reportPosts({ editor, userInfo }: RootState, postIds: Id[]) {
  const creator = { userId: userInfo.userInfoData.data?.id ?? '', tplId: editor.myTemplateDetail.data?.id ?? '' }
  AFLogEvent('af_add_post', { ...creator, postId: postIds })
  for (const postId of postIds) fIRAnalyticsLogEvent('add_post', { ...creator, postId })
}
