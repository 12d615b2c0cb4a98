import { setStringAsync } from 'expo-clipboard'
import { type Ref, useImperativeHandle, useRef } from 'react'
import { showMention } from '@/actions/app/mention'
import { getShareCard } from '@/actions/app/share'
import { shareIG } from '@/actions/app/sharePicture'
import { Toast } from '@/components/overlays/Toast'
import { KelpaCard } from '@/components/sharing/KelpaCard'
import { type ShareHandle, ShareSheet } from '@/components/sharing/ShareSheet'
import { useShareLink } from '@/pages/bio/useShareLink'
import { useAppDispatch } from '@/store/rootStore'
import type { Id } from '@/types/common'

/** The ways to share a collection. */
export function CollectionSharing({ ref, id }: { ref: Ref<Pick<ShareHandle, 'show'>>; id: Id }) {
  const dispatch = useAppDispatch()
  const linkTo = useShareLink()
  const sheet = useRef<ShareHandle>(null)
  const card = useRef<ShareHandle>(null)
  useImperativeHandle(ref, () => ({ show: () => sheet.current?.show() }), [])

  async function shareToInstagram() {
    sheet.current?.close()
    const { url = '' } = await dispatch(getShareCard({ type: 'COLLECTION', id, fixed: true })).unwrap()
    await shareIG(url, '')
  }
  function copyLink() {
    sheet.current?.close()
    void setStringAsync(linkTo('collection', id))
    void dispatch(showMention({ mentionText: 'Collection link copied', mentionId: 'shareToast' }))
  }
  function showCard() {
    sheet.current?.close()
    card.current?.show()
  }

  return (
    <>
      <ShareSheet
        ref={sheet}
        id="collectionShareSheet"
        title="Share my collection"
        from="collection"
        reqId={id}
        menus={[
          { type: 'ig', title: 'Instagram', onPress: shareToInstagram },
          { type: 'copy', title: 'Copy link', onPress: copyLink },
          { type: 'kelpa', title: 'KELPA card', onPress: showCard },
        ]}
      />
      <KelpaCard ref={card} title="Collection card" id="shareToast" from="collection" type="COLLECTION" reqId={id} />
      <Toast id="shareToast" />
    </>
  )
}
