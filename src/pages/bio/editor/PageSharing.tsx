import { setStringAsync } from 'expo-clipboard'
import { type Ref, useEffect, useImperativeHandle, useRef } from 'react'
import { showMention } from '@/actions/app/mention'
import { getShareCard } from '@/actions/app/share'
import { shareIG } from '@/actions/app/sharePicture'
import { KelpaCard } from '@/components/sharing/KelpaCard'
import { type ShareHandle, ShareSheet } from '@/components/sharing/ShareSheet'
import { setShowShare } from '@/store/editor'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { usePublicAddress } from './usePublicAddress'

/** The ways to bring the page to others; they open by themselves after its publication. */
export function PageSharing({ ref }: { ref: Ref<Pick<ShareHandle, 'show'>> }) {
  const dispatch = useAppDispatch()
  const address = usePublicAddress()
  const sheet = useRef<ShareHandle>(null)
  const card = useRef<ShareHandle>(null)
  useImperativeHandle(ref, () => ({ show: () => sheet.current?.show() }))

  const isJustPublished = useAppSelector(state => state.editor.showShare)
  useEffect(() => {
    if (!isJustPublished) return
    dispatch(setShowShare(false))
    sheet.current?.show()
  }, [isJustPublished, dispatch])

  async function shareToInstagram() {
    sheet.current?.close()
    const { url = '' } = await dispatch(getShareCard({ type: 'BIO', fixed: true })).unwrap()
    void shareIG(url)
  }
  function copyLink() {
    sheet.current?.close()
    void setStringAsync(address)
    void dispatch(showMention({ mentionText: 'Bio link copied', mentionId: 'editPostSheet' }))
  }
  function showCard() {
    sheet.current?.close()
    card.current?.show()
  }

  return (
    <>
      <ShareSheet
        ref={sheet}
        id="shareBIOSheet"
        title="Share my BIO"
        from="bioEditAccount"
        menus={[
          { type: 'ig', title: 'Instagram', onPress: shareToInstagram },
          { type: 'copy', title: 'Copy link', onPress: copyLink },
          { type: 'kelpa', title: 'KELPA card', onPress: showCard },
        ]}
      />
      <KelpaCard ref={card} title="BIO card" type="BIO" from="bioEditAccount" />
    </>
  )
}
