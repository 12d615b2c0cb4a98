import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { requestFailure } from '@/core/client/requestFailure'
import { uploadFile } from '@/core/client/uploadFile'
import { copyPicture, fitsMediaStore, pickPicture } from '@/core/gallery'
import { pt } from '@/core/look/pt'
import { tellFailure } from '@/core/messages/tellFailure'
import { usePageClick } from '@/pages/bio/templates/usePageClick'
import { usePageEdits } from '@/pages/bio/usePageEdits'
import { useAppDispatch } from '@/store/rootStore'
import { getBackgroundImageData } from '@/utils/template/blockAccessors'
import { PictureTile } from './PictureTile'
import { setBackground } from './pageStyle'
import type { StylePartProps } from './StylePartProps'

/** The picture behind the whole page. */
export function BackgroundTile({ page: { parentId, templateOptions } }: Pick<StylePartProps, 'page'>) {
  const dispatch = useAppDispatch()
  const { editPage, editPageLater } = usePageEdits()
  const click = usePageClick()
  /** The chosen file, while it is uploaded. */
  const [sent, setSent] = useState('')

  async function choose() {
    const file = await pickPicture()
    if (!file || !fitsMediaStore(file)) return
    setSent(file.uri)
    try {
      const path = await copyPicture(file.uri)
      if (!path) return
      const { address } = await uploadFile({ path, type: 'image/png' })
      await editPageLater(setBackground(address))
    } catch (error) {
      dispatch(tellFailure(requestFailure(error)))
    } finally {
      setSent('')
    }
  }

  return (
    <PictureTile
      name="Background image"
      address={sent || (getBackgroundImageData(parentId, templateOptions).backgroundImage?.props.src ?? '')}
      isLoading={sent !== ''}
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
