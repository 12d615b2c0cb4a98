import { useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { setNewGuidData } from '@/actions/app/guide'
import { publishTemplate } from '@/actions/bio/editor'
import { TextButton } from '@/components/buttons/TextButton'
import { NoviceGuidance } from '@/components/guidance/NoviceGuidance'
import { pt } from '@/core/look/pt'
import { showModal } from '@/core/messages/showModal'
import { trackClick } from '@/core/tracking/track'
import { isUnpublished } from '@/pages/bio/isUnpublished'
import { editedPage } from '@/store/editor'
import { type RootState, useAppDispatch, useAppSelector } from '@/store/rootStore'
import { NOVICEGUIDANCEKEY } from '@/utils/guideBubbles'
import { getInfoData } from '@/utils/template/blockAccessors'
import { isDefaultAvatar } from '@/utils/template/defaultPictures'

const HINT_TIME = 3000

export function PublishButton() {
  const dispatch = useAppDispatch()
  const pageId = useAppSelector(state => editedPage(state)?.id)
  const [isPublishing, setPublishing] = useState(false)
  const isHintHidden = !useHint(useAppSelector(isReadyToPublish))

  const publish = async () => {
    if (!pageId) return
    setPublishing(true)
    await dispatch(publishTemplate(pageId))
    setPublishing(false)
  }

  const ask = () => {
    setNewGuidData(NOVICEGUIDANCEKEY.BIO_PUBLISH)
    trackClick(dispatch, {
      eventName: 'edit_publish_btn',
      spmCurr: 'vavorudi.bioedit.publish_btn',
      eventData: { bio_template_id: pageId },
    })
    showModal({
      title: 'Are you sure you want to publish it?',
      cancelText: 'Nope',
      okText: 'Sure',
      onOk: publish,
    })
  }

  return (
    <NoviceGuidance
      guidKey={NOVICEGUIDANCEKEY.BIO_PUBLISH}
      isHide={isHintHidden}
      imgTop
      style={styles.hint}
      imgstyle={styles.hintArrow}
    >
      <TextButton title="PUBLISH" busyWith={isPublishing && 'Publishing'} size="small" color="black" onPress={ask} />
    </NoviceGuidance>
  )
}

/** A page that has all it needs: the creator may only have forgotten to publish it. */
function isReadyToPublish(state: RootState) {
  const page = editedPage(state)
  const avatar = getInfoData(page?.parentId, page?.templateOptions).avatar?.props?.src
  const links = page?.data.links.length ?? 0
  const entries = state.post.postList.data?.filter(entry => !isUnpublished(entry)).length ?? 0
  return Boolean(page?.data.name) && !isDefaultAvatar(avatar) && (links >= 3 || entries >= 6)
}

/** Whether to show a hint: for a moment from when it is first due, and never again on this screen. */
function useHint(isDue: boolean) {
  const [isOver, setIsOver] = useState(false)

  useEffect(() => {
    // Without an end of its own: a hint that comes and goes has no longer time than one that stays.
    if (isDue) setTimeout(() => setIsOver(true), HINT_TIME)
  }, [isDue])

  return isDue && !isOver
}

const styles = StyleSheet.create({
  hint: { top: pt(75), right: 0, width: pt(641) },
  hintArrow: { marginLeft: pt(541) },
})
