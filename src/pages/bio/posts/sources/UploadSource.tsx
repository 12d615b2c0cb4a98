import { useNavigation } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { setNewGuidData } from '@/actions/app/guide'
import { requestAndroidImagePermissions, requestAndroidVideoPermissions } from '@/core/androidPermissions'
import { fitsMediaStore, pickPicture, pickVideo } from '@/core/gallery'
import { pt } from '@/core/look/pt'
import { trackClick } from '@/core/tracking/track'
import { useAppDispatch } from '@/store/rootStore'
import { SourceButton } from './SourceButton'

export function UploadSource({ onClose }: { onClose: () => void }) {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const begin = (kind: 'image' | 'video') => {
    setNewGuidData('UPLOAD')
    const spmCurr = `vavorudi.bioedit.post_way_det.upload_${kind}_fun`
    trackClick(dispatch, { eventName: 'post_way_click', spmCurr })
  }

  async function choosePicture() {
    begin('image')
    const picture = await pickPicture()
    if (!picture) return
    onClose()
    if (fitsMediaStore(picture)) navigation.navigate('PostUpload', { isSelectImg: true, uri: picture.uri })
  }

  async function chooseVideo() {
    begin('video')
    const video = await pickVideo()
    onClose()
    if (!video || !fitsMediaStore(video, 'video')) return
    const upParams = { type: video.type, path: video.uri }
    navigation.navigate('PostUpload', { isSelectImg: false, upParams })
  }

  return (
    <View style={styles.buttons}>
      <SourceButton
        title="Select Image file"
        onPress={() => requestAndroidImagePermissions(() => void choosePicture())}
      />
      <SourceButton
        title="Select Video file"
        onPress={() => requestAndroidVideoPermissions(() => void chooseVideo())}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  buttons: { gap: pt(24) },
})
