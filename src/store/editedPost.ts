import type { RootState } from './rootReducer'

/** The post that products are picked for, if any. */
export function editedPost({ post }: RootState) {
  const { item } = post.currentEditPost
  return item?.type === 'Post' ? item.data : undefined
}
