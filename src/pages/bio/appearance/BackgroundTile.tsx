import { StyleSheet } from 'react-native'
import { whileUnderWay } from '@/actions/showAtOnce'
import { requestFailure } from '@/core/client/requestFailure'
import { uploadFile } from '@/core/client/uploadFile'
import { copyPicture, fitsMediaStore, type PickedFile, pickPicture } from '@/core/gallery'
import { pt } from '@/core/look/pt'
import { tellFailure } from '@/core/messages/tellFailure'
import { usePageClick } from '@/core/tracking/usePageClick'
import { usePageEdits } from '@/pages/bio/usePageEdits'
import { setSentBackground } from '@/store/editor'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { getBackgroundImageData } from '@/utils/template/blockAccessors'
import { PictureTile } from './PictureTile'
import { setBackground } from './pageStyle'
import type { StylePartProps } from './StylePartProps'

/** The picture behind the whole page. */
export function BackgroundTile({ page: { id, parentId, templateOptions } }: Pick<StylePartProps, 'page'>) {
  const dispatch = useAppDispatch()
  const { editPage, editPageLater } = usePageEdits()
  const click = usePageClick()
  const sent = useAppSelector(state => state.editor.sentBackgrounds[id])

  async function send({ uri }: PickedFile) {
    const path = await copyPicture(uri)
    if (!path) return
    const { address } = await uploadFile({ path, type: 'image/png', purpose: id })
    await editPageLater(setBackground(address))
  }
  async function choose() {
    const file = await pickPicture()
    if (!file || !fitsMediaStore(file)) return
    dispatch(setSentBackground({ id, file: file.uri }))
    try {
      await whileUnderWay(() => send(file))
    } catch (error) {
      dispatch(tellFailure(requestFailure(error)))
    } finally {
      dispatch(setSentBackground({ id }))
    }
  }

  return (
    <PictureTile
      name="Background image"
      address={sent || (getBackgroundImageData(parentId, templateOptions).backgroundImage?.props.src ?? '')}
      isLoading={!!sent}
      onPress={() => click('bg_up_btn_click', 'bg_up_btn')}
      onChoose={choose}
      onRemove={() => editPage(setBackground(''))}
      style={styles.tile}
    />
  )
}

const styles = StyleSheet.create({
  tile: { width: pt(248), height: pt(441) },
})
