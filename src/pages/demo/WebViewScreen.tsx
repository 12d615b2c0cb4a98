import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { TextButton } from '@/components/buttons/TextButton'
import { Image } from '@/components/pictures/Image'
import { pt } from '@/core/look/pt'
import { type CropperHandle, HOCImageCropper } from '@/pages/bio/posts/crop/HOCImageCropper'
import { SAMPLE_AVATAR } from './samples/samplePictures'

const WIDE = 4

/** Tries the crop frame out on a picture of the web. */
export function WebViewScreen() {
  const cropper = useRef<CropperHandle>(null)
  const [cut, setCut] = useState('')
  const capture = () => cropper.current?.onCrop().then(setCut, () => {}) // what was cut last stays
  return (
    <View style={styles.page}>
      <HOCImageCropper ref={cropper} uri={SAMPLE_AVATAR} type={WIDE} />
      <View style={styles.result}>
        {cut !== '' && <Image source={{ uri: cut }} style={styles.cut} accessibilityLabel="The part in the frame" />}
        <TextButton title="aaa" size="small" color="light" onPress={capture} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  result: {
    position: 'absolute',
    bottom: pt(40),
    left: 0,
    right: 0,
    alignItems: 'center',
    gap: pt(24),
    pointerEvents: 'box-none',
  },
  cut: { width: pt(594), height: pt(331) },
})
