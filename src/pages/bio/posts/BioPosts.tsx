import { type Ref, useImperativeHandle } from 'react'

/** Opens the sheet on one of its post sources. */
export type BioPostsHandle = { setShowDetailDialog: (isShown: boolean, tab?: number) => void }

export function BioPosts({
  ref,
}: {
  showSheet: boolean
  onClose?: () => void
  id?: string
  ref?: Ref<BioPostsHandle>
}) {
  useImperativeHandle(ref, () => ({ setShowDetailDialog() {} }))
  return null
}
