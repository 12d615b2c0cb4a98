import { useNavigation } from '@react-navigation/native'
import { type Ref, useCallback, useEffect, useImperativeHandle, useRef } from 'react'
import type { ShareHandle } from '@/components/sharing/ShareSheet'
import { Sharing } from '@/components/sharing/Sharing'
import { setShowShare } from '@/store/editor'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { usePublicAddress } from './usePublicAddress'

/** The ways to bring the page to others; they open by themselves after its publication. */
export function PageSharing({ ref }: { ref: Ref<Pick<ShareHandle, 'show'>> }) {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const sharing = useRef<Pick<ShareHandle, 'show'>>(null)
  const address = usePublicAddress()

  const share = useCallback(() => {
    // Whoever came with Apple may have left without choosing a name: nobody would find her page.
    if (address.endsWith('/')) navigation.navigate('ProfileBioUrl')
    else sharing.current?.show()
  }, [address, navigation])
  useImperativeHandle(ref, () => ({ show: share }), [share])

  const isJustPublished = useAppSelector(state => state.editor.showShare)
  useEffect(() => {
    if (!isJustPublished) return
    dispatch(setShowShare(false))
    share()
  }, [isJustPublished, dispatch, share])

  return (
    <Sharing
      ref={sharing}
      id="shareBIOSheet"
      title="Share my BIO"
      cardTitle="BIO card"
      type="BIO"
      from="bioEditAccount"
      link={address}
      copied="Bio link copied"
    />
  )
}
