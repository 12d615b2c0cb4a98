import { StyleSheet } from 'react-native'
import { useMoveOn } from '@/components/screens/useMoveOn'
import { fitsMediaStore, pickPicture } from '@/core/gallery'
import { pt } from '@/core/look/pt'
import { usePageClick } from '@/core/tracking/usePageClick'
import { usePageEdits } from '@/pages/bio/usePageEdits'
import { getInfoData } from '@/utils/template/blockAccessors'
import { PictureTile } from './PictureTile'
import { setCover } from './pageStyle'
import type { StylePartProps } from './StylePartProps'

/** Key of the crop screen's frame for covers. */
const COVER_FRAME = 10

/** The picture at the top of the page. The creator cuts it to its shape before it is uploaded. */
export function CoverTile({ page: { parentId, templateOptions } }: Pick<StylePartProps, 'page'>) {
  const moveOn = useMoveOn()
  const { editPage } = usePageEdits()
  const click = usePageClick()

  async function choose() {
    const file = await pickPicture()
    if (!file || !fitsMediaStore(file)) return
    moveOn(screen =>
      screen.navigate('PostUpdateStyle2', {
        uri: file.uri,
        type: COVER_FRAME,
        onResult: (_, address) => editPage(setCover(address)),
      }),
    )
  }

  return (
    <PictureTile
      name="Cover image"
      address={getInfoData(parentId, templateOptions).headerImage?.props.src ?? ''}
      onPress={() => click('cover_up_click', 'cover_up')}
      onChoose={choose}
      onRemove={() => editPage(setCover(''))}
      style={styles.tile}
    />
  )
}

const styles = StyleSheet.create({
  tile: { width: pt(650), height: pt(146) },
})
