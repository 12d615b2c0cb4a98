import { useAppSelector } from '@/store/rootStore'
import type { Id } from '@/types/common'
import { usePublicAddress } from './editor/usePublicAddress'

/** Makes the public address of a post or a collection on the open page. */
export function useShareLink() {
  const address = usePublicAddress()
  const pageId = useAppSelector(state => state.editor.myTemplateDetail.data?.id)
  return (kind: 'post' | 'collection', id: Id = '') => [address, kind, id, pageId].join('/')
}
