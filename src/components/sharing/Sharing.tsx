import { type ComponentProps, type Ref, useImperativeHandle, useRef } from 'react'
import { copyText } from '@/core/messages/copyText'
import { useAppDispatch } from '@/store/rootStore'
import { KelpaCard } from './KelpaCard'
import { type ShareHandle, ShareSheet } from './ShareSheet'
import { useInstagram } from './useInstagram'

interface SharingProps extends Pick<ComponentProps<typeof KelpaCard>, 'from' | 'type' | 'reqId' | 'productFrom'> {
  ref: Ref<Pick<ShareHandle, 'show'>>
  /** Of the sheet. */
  id?: string
  title: string
  cardTitle: string
  link: string
  /** Tells that the link was copied. */
  copied: string
}

/** The ways to share something: on Instagram, by its link, or as a card. */
export function Sharing({ ref, id, title, cardTitle, link, copied, ...shared }: SharingProps) {
  const dispatch = useAppDispatch()
  const shareCardOnInstagram = useInstagram()
  const sheet = useRef<ShareHandle>(null)
  const card = useRef<ShareHandle>(null)
  useImperativeHandle(ref, () => ({ show: () => sheet.current?.show() }), [])

  function shareOnInstagram() {
    sheet.current?.close()
    const { type, reqId, productFrom } = shared
    void shareCardOnInstagram({ type, id: reqId, productFrom })
  }
  function copyLink() {
    sheet.current?.close()
    dispatch(copyText(link, copied))
  }
  function showCard() {
    sheet.current?.close()
    card.current?.show()
  }

  return (
    <>
      <ShareSheet
        ref={sheet}
        id={id}
        title={title}
        from={shared.from}
        reqId={shared.reqId}
        menus={[
          { type: 'ig', title: 'Instagram', onPress: shareOnInstagram },
          { type: 'copy', title: 'Copy link', onPress: copyLink },
          { type: 'kelpa', title: 'KELPA card', onPress: showCard },
        ]}
      />
      <KelpaCard ref={card} title={cardTitle} {...shared} />
    </>
  )
}
