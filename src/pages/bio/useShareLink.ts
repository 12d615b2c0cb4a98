import { setting } from '@/core/setting'
import { useAppSelector } from '@/store/rootStore'
import type { Id } from '@/types/common'

/** Makes the public address of a post or a collection on the open page. */
export function useShareLink() {
  const user = useAppSelector(state => state.userInfo.userInfoData.data)
  const pageId = useAppSelector(state => state.editor.myTemplateDetail.data?.id)

  return (kind: 'post' | 'collection', id: Id = '') =>
    [setting('SHARE_URL'), user?.alias || user?.name, kind, id, pageId].join('/')
}
