import { _post } from '@/core/client/client'
import { AFLogEvent, fIRAnalyticsLogEvent } from '@/core/tracking/analytics'
import type { AppDispatch, RootState } from '@/store/rootStore'
import type { NewPost } from '@/types/feed'
import { listOf, recordOf, text } from '@/utils/read'
import { addToShop } from './addToShop'
import { showWholeShop } from './post'

const madePosts = recordOf({ data: listOf(recordOf({ id: text })) })

/** Puts posts into the page's shop. A failed request is the caller's. */
export const createPosts = (posts: NewPost[]) => async (dispatch: AppDispatch, getState: () => RootState) => {
  const sources = posts.map(post => post.sourcesId)
  const data = { '@type': 'type.googleapis.com/quorvelin.kelpa.v1.post.CreatePostRequest', data: posts }
  const request = { apiUrl: '/kelpa/v2/feeds', purpose: sources.join(), data: { type: 'Post', data } }
  const send = async () => (await _post(request, madePosts)).data.map(({ id }) => id)
  const postIds = await dispatch(addToShop(sources, send))

  const { editor, userInfo } = getState()
  const creator = { userId: userInfo.userInfoData.data?.id ?? '', tplId: editor.myTemplateDetail.data?.id ?? '' }
  AFLogEvent('af_add_post', { ...creator, postId: postIds })
  for (const postId of postIds) fIRAnalyticsLogEvent('add_post', { ...creator, postId })
  dispatch(showWholeShop)
}
