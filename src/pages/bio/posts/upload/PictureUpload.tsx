import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { type CropperHandle, HOCImageCropper } from '@/pages/bio/posts/crop/HOCImageCropper'
import { ImgSizeSheet } from './ImgSizeSheet'
import { UploadFooter } from './UploadFooter'
import { postOfPicture } from './uploadedPost'
import { useNewPost } from './useNewPost'
import { useUploads } from './useUploads'

export function PictureUpload({ uri }: { uri?: string }) {
  const cropper = useRef<CropperHandle>(null)
  const [size, setSize] = useState(0)
  const upload = useUploads()
  const { isSaving, isPosting, save } = useNewPost()

  async function cutAndSend() {
    const path = await cropper.current?.onCrop()
    return path ? postOfPicture(await upload({ path, type: 'image/png' })) : undefined
  }

  return (
    <View style={styles.screen}>
      <HOCImageCropper key={size} ref={cropper} uri={uri} type={size} isLocked={isSaving} />
      <View style={styles.panel}>
        <ImgSizeSheet size={size} disabled={isSaving} onSelect={setSize} />
        <UploadFooter isSaving={isSaving} isPosting={isPosting} onSave={() => save(cutAndSend)} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#000', overflow: 'hidden' },
  panel: { position: 'absolute', bottom: 0, left: 0, right: 0, backgroundColor: '#fff' },
})
