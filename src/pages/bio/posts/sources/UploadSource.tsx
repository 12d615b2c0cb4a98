import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { setNewGuidData } from '@/actions/app/guide'
import { LoadingLayer } from '@/components/overlays/LoadingLayer'
import { useMoveOn } from '@/components/screens/useMoveOn'
import { requestAndroidImagePermissions, requestAndroidVideoPermissions } from '@/core/androidPermissions'
import { fitsMediaStore, type PickedFile, pickPicture, pickVideo } from '@/core/gallery'
import { pt } from '@/core/look/pt'
import { trackClick } from '@/core/tracking/track'
import { useAppDispatch } from '@/store/rootStore'
import { SourceButton } from './SourceButton'

export function UploadSource({ onClose }: { onClose: () => void }) {
  const dispatch = useAppDispatch()
  const moveOn = useMoveOn()
  /** Once the gallery has closed, the phone may still be fetching the file. */
  const [isPicking, setPicking] = useState(false)
  const buttons = useRef<View>(null)

  async function choose(kind: 'image' | 'video', pick: typeof pickPicture, goOn: (file?: PickedFile) => void) {
    setNewGuidData('UPLOAD')
    const spmCurr = `vavorudi.bioedit.post_way_det.upload_${kind}_fun`
    trackClick(dispatch, { eventName: 'post_way_click', spmCurr })
    setPicking(true)
    const file = await pick()
    setPicking(false)
    if (buttons.current) goOn(file) // else she has closed the sheet meanwhile
  }

  const choosePicture = () =>
    choose('image', pickPicture, picture => {
      if (!picture) return
      onClose()
      if (!fitsMediaStore(picture)) return
      moveOn(screen => screen.navigate('PostUpload', { isSelectImg: true, uri: picture.uri }))
    })

  const chooseVideo = () =>
    choose('video', pickVideo, video => {
      onClose()
      if (!video || !fitsMediaStore(video, 'video')) return
      const upParams = { type: video.type, path: video.uri }
      moveOn(screen => screen.navigate('PostUpload', { isSelectImg: false, upParams }))
    })

  return (
    <View ref={buttons} style={styles.buttons}>
      <SourceButton
        title="Select Image file"
        onPress={() => requestAndroidImagePermissions(() => void choosePicture())}
      />
      <SourceButton
        title="Select Video file"
        onPress={() => requestAndroidVideoPermissions(() => void chooseVideo())}
      />
      {isPicking && <LoadingLayer />}
    </View>
  )
}

const styles = StyleSheet.create({
  buttons: { gap: pt(24) },
})
