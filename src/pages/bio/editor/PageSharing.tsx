import { type Ref, useEffect, useImperativeHandle, useRef } from 'react'
import type { ShareHandle } from '@/components/sharing/ShareSheet'
import { Sharing } from '@/components/sharing/Sharing'
import { setShowShare } from '@/store/editor'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { usePublicAddress } from './usePublicAddress'

/** The ways to bring the page to others; they open by themselves after its publication. */
export function PageSharing({ ref }: { ref: Ref<Pick<ShareHandle, 'show'>> }) {
  const dispatch = useAppDispatch()
  const sharing = useRef<Pick<ShareHandle, 'show'>>(null)
  useImperativeHandle(ref, () => ({ show: () => sharing.current?.show() }))

  const isJustPublished = useAppSelector(state => state.editor.showShare)
  useEffect(() => {
    if (!isJustPublished) return
    dispatch(setShowShare(false))
    sharing.current?.show()
  }, [isJustPublished, dispatch])

  return (
    <Sharing
      ref={sharing}
      id="shareBIOSheet"
      title="Share my BIO"
      cardTitle="BIO card"
      type="BIO"
      from="bioEditAccount"
      link={usePublicAddress()}
      copied="Bio link copied"
    />
  )
}
